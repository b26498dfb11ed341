import { isOn, isSet, same, toList, toNumber, type Fault } from '@/app'
import { checkForm, fittingValues, valueOf } from '@/components/forms/form-fields/form-rules'
import type { FormValues } from '@/records/form'
import type { LevelRecord, LevelAnswer } from '@/records/level'

/** What the member enters beside the level. */
export interface Application {
  form: FormValues
  smscode: string
  /** Province, city and district joined by ",". */
  area: string
  largearea: string
  grade: number
  class: number
  agreed: boolean
  /** The code that a level asks for, or that opened the levels. */
  code: string
}

export const newApplication = (): Application => ({
  form: {},
  smscode: '',
  area: '',
  largearea: '',
  grade: -1,
  class: -1,
  agreed: false,
  code: '',
})

/** How many parts of a region the level asks for. */
export const areaDepth = ({ areafenhong }: LevelRecord) =>
  [1, 2, 3].includes(toNumber(areafenhong)) ? toNumber(areafenhong) : 0

export const isLargeArea = ({ areafenhong }: LevelRecord) => same(areafenhong, 10)

/** The field whose number gets a code. */
export const provedField = ({ apply_formdata }: LevelRecord) =>
  toList(apply_formdata).findIndex(({ key, val4, val6 }) => key === 'input' && same(val4, 2) && isOn(val6))

export function faultOf(answer: LevelAnswer, level: LevelRecord, entry: Application): Fault {
  const fault = checkForm(toList(level.apply_formdata), entry.form)
  if (fault) return fault
  const proved = provedField(level)
  if (proved >= 0 && valueOf(entry.form, proved) && !entry.smscode) return '请输入验证码'
  if (isOn(level.is_agree) && !entry.agreed) return '请先阅读并同意《升级协议》'
  const parts = entry.area.split(',').filter(Boolean).length
  if (parts < areaDepth(level) || (isLargeArea(level) && !entry.largearea)) return '请选择代理区域'
  return isOn(answer.need_school) && entry.class < 0 ? '请选择年级班级信息' : undefined
}

/** The application as the server takes it. */
export function bodyOf(answer: LevelAnswer, level: LevelRecord, entry: Application) {
  const fields = toList(level.apply_formdata)
  const proved = provedField(level)
  // The number that the code went to, where there is one.
  const phone =
    proved >= 0 ? proved : fields.findLastIndex(({ key, val4 }) => key === 'input' && same(val4, 2))
  const [areafenhong_province = '', areafenhong_city = '', areafenhong_area = ''] = entry.area.split(',')
  const grade = toList(answer.gradelist)[entry.grade]
  return {
    levelid: level.id,
    ...fittingValues(fields, entry.form),
    ...(phone >= 0 && { tel: valueOf(entry.form, phone) }),
    ...(proved >= 0 && { smscode: entry.smscode }),
    areafenhong_province,
    areafenhong_city,
    areafenhong_area,
    ...(isLargeArea(level) && { areafenhong_largearea: entry.largearea }),
    ...(isOn(answer.need_school) && {
      school_id: answer.school_id,
      grade_id: grade?.id,
      class_id: toList(grade?.classlist)[entry.class]?.id,
    }),
    ...(isSet(answer.levelupcode) && { code: entry.code }),
  }
}
