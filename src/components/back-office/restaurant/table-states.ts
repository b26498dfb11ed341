import type { Loose } from '@/records/loose'

interface TableState {
  word: string
  /** Dark enough for white letters. */
  color: string
}

const green = 'var(--green)'
const states: Record<string, TableState> = {
  0: { word: '空闲', color: green },
  2: { word: '用餐', color: '#b9540a' },
  3: { word: '清台', color: '#2467b3' },
  '-1': { word: '禁用', color: '#6b6f78' },
}

/** How it is with a table. */
export const tableState = (status?: Loose): TableState => states[String(status)] ?? { word: '', color: green }
