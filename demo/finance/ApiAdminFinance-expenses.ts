/*
 * Keeps the expenses of each merchant and lists what was restocked in the pickup devices. Every
 * handler goes through `staffOf`, and the `bid` it answers decides which expenses can be read or
 * changed. Editing and deleting work on the same `expenses` that the list reads, while the
 * restocks are fixed samples. Both lists filter by time and keyword before they cut out a page.
 */
import { oneOf, pageOf, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { ofAll } from '../records'
import { isTheirs, staffOf } from '../staff/staff'
import { dayText, timeText } from '../texts'

/**
 * The id is the position plus one, so 物料 is 3. A name inserted in the middle would shift the
 * category of expenses already stored.
 */
const categories = ['房租', '水电', '物料', '人工', '其他'].map((name, at) => ({ id: at + 1, name }))

interface Expense {
  id: number
  bid: number
  /**
   * An id from `categories`.
   */
  cid: number
  money: string
  remark: string
  adminname: string
  /**
   * Text to the minute, which `isWithin` compares as text.
   */
  createtime: string
}

/**
 * Merchants 0 and 1 each start with the same two rows.
 */
const expenses = ofAll<Expense>(
  [0, 1].flatMap((bid) => [
    { bid, cid: 3, money: '186.00', remark: '外卖包装盒 200 个', adminname: '周一鸣', createtime: `${dayText(-1)} 16:20` },
    { bid, cid: 2, money: '642.50', remark: '', adminname: '周一鸣', createtime: `${dayText(-6)} 09:12` },
  ]),
) // prettier-ignore

/** Within the time that the staff have chosen, whose ends may be open. */
const isWithin = ({ datetimerange }: Fields, time: string) => {
  const [from, to] = (datetimerange ?? []) as string[]
  // Times are compared as text, which works as long as they start with the year and have fixed
  // widths. The end is compared by its first 16 characters, so 10:20:45 still falls within a range
  // that ends at 10:20.
  return (!from || time >= from) && (!to || time.slice(0, 16) <= to)
}

function expensesFor(ask: Ask) {
  const { bid } = staffOf(ask, 'finance')
  return expenses.rows.filter((row) => row.bid === bid)
}
/**
 * Searches only the rows of the asker's own merchant, so the id of another one's expense isn't
 * found.
 */
const expenseIn = (ask: Ask) => oneOf(expensesFor(ask), ask.data.id)

export function expend(ask: Ask) {
  // The category's name is joined before the keyword is applied, so searching for 水电 finds
  // expenses without a remark too.
  const found = expensesFor(ask)
    .filter((row) => isWithin(ask.data, row.createtime))
    .map((row) => ({ ...row, cname: categories.find(({ id }) => id === row.cid)?.name }))
    .filter(({ cname, remark }) => `${cname}${remark}`.includes(ask.data.keyword ?? ''))
  return { status: 1, datalist: pageOf(found, ask) }
}

export const expendEdit: Endpoint = {
  get(ask): AnswerOf<'ApiAdminFinance/expendEdit'> {
    staffOf(ask, 'finance')
    // An id that is absent or 0 means a new expense, and the form starts empty.
    return { status: 1, info: Number(ask.data.id) ? expenseIn(ask) : {}, clist: categories }
  },
  post(ask) {
    const { bid, un: adminname } = staffOf(ask, 'finance')
    const { id, cid, money, remark } = ask.data
    const entry = { cid: Number(cid), money: Number(money).toFixed(2), remark }
    // An edit replaces only category, amount and remark; who entered the expense and when stay as
    // they were.
    if (Number(id)) Object.assign(expenseIn(ask), entry)
    else expenses.add({ ...entry, bid, adminname, createtime: timeText().slice(0, 16) })
    return { status: 1, msg: '保存成功' }
  },
}

export function expendDel(ask: Ask) {
  expenses.remove(expenseIn(ask).id)
  return { status: 1, msg: '删除成功' }
}

const restocks = [
  {
    id: 2,
    device_name: '湖滨店自提柜',
    device_no: 'ZTG-0001',
    createtime: `${dayText(-1)} 08:30`,
    goodsdata: [
      { proname: '手冲咖啡豆', ggname: '中度烘焙 250g', add_stock: 12 },
      { proname: '龙井茶礼盒装', ggname: '125g×2', add_stock: 6 },
    ],
  },
  {
    id: 1,
    device_name: '运河店自提柜',
    device_no: 'ZTG-0002',
    createtime: `${dayText(-4)} 09:05`,
    goodsdata: [{ proname: '陶瓷马克杯', ggname: '白色', add_stock: 8 }],
  },
].map((row) => ({
  ...row,
  bid: 0,
  total_stock: row.goodsdata.reduce((sum, { add_stock }) => sum + add_stock, 0),
}))

export function pickupdeviceaddstocklog(ask: Ask) {
  const own = staffOf(ask, 'finance')
  // The keyword is looked for in the whole row as JSON, so a product inside `goodsdata` matches as
  // well.
  const found = restocks
    .filter((row) => isTheirs(own, row))
    .filter(({ createtime }) => isWithin(ask.data, createtime))
    .filter((row) => JSON.stringify(row).includes(ask.data.keyword ?? ''))
  // Summed over everything found, not just the page shown: 18 and 8 make 26 when both rows pass.
  const total_stock = found.reduce((sum, row) => sum + row.total_stock, 0)
  return { status: 1, datalist: pageOf(found, ask), total_stock }
}
