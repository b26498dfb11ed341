/**
 * Pairs each `st` value, kept as text, with its word.
 */
export const paymentTabs: [st: string, word: string][] = [
  ['0', '待打款'],
  ['1', '待确定'],
  ['2', '完成'],
  ['3', '异议'],
]
