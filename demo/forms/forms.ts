/*
 * Keeps the designed forms and what members have filled in, which refer to each other by `formid`.
 * An answer is stored as `form0`, `form1` and so on, after the position of its field in `content`,
 * so reordering the fields would put old answers under the wrong labels.
 */
import type { FormField } from '@/records/form'
import type { Fields } from '../ask'
import { ofAll } from '../records'

/**
 * In a field, `val3` of 1 makes it required and `val4` of 2 asks for a mobile number.
 */
interface Form {
  id: number
  name: string
  content: FormField[]
}

/** Forms that the operator has designed. */
export const forms = ofAll<Form>([
  {
    name: '春茶采摘报名',
    content: [
      { key: 'input', val1: '姓名', val2: '怎么称呼您', val3: 1 },
      { key: 'input', val1: '手机号', val2: '方便联系您', val3: 1, val4: 2, input_type: 'number' },
      { key: 'radio', val1: '哪一天来', val2: ['周六', '周日'], val3: 1 },
      { key: 'textarea', val1: '想说的话', val2: '同行人数、忌口、要不要接站', val3: 0 },
    ],
  },
])

/**
 * Extends `Fields` because the number of `formN` answers depends on the form.
 */
interface FormRecord extends Fields {
  id: number
  formid: number
  mid: number
  /** Milliseconds. */
  created: number
}

/** What members have filled in; the first one has been here before. */
export const formRecords = ofAll<FormRecord>([
  {
    formid: 1,
    mid: 1,
    created: Date.now() - 86_400_000,
    status: 1,
    form0: '林晓夏',
    form1: '13800000001',
    form2: '周六',
    form3: '两个人一起来，其中一位对花生过敏，麻烦安排接站。',
  },
])
