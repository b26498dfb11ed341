import { t } from '@/app'
import type { SortChoice } from '@/components/lists/sort-bar/sort'

/** What lists of the points shop can be sorted by. */
export const giftSorts = (): SortChoice[] => [
  { name: '综合', field: '' },
  { name: '兑换数', field: 'sales' },
  { name: `所需${t('积分')}`, field: 'score_price', turns: true },
]
