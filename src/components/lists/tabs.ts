/**
 * The tabs of a list: what is sent for each, and how it is called. A table of states stands for "全部" and each of them:
 * `{ 0: '待审核', 1: '已通过' }`.
 */
export type Tabs = [st: string, label: string][] | Record<string, string>

export const tabRows = (tabs: Tabs): [st: string, label: string][] =>
  Array.isArray(tabs) ? tabs : [['all', '全部'], ...Object.entries(tabs)]
