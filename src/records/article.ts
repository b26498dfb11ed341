import type { Loose } from '@/records/loose'

/** An article as lists receive it. */
export interface ArticleRecord extends Partial<
  Record<`${'po' | 'pt' | 'pth' | 'pf'}_${'status' | 'name' | 'content'}`, Loose>
> {
  id: Loose
  name: string
  subname?: string
  /** Several of them where the list shows them all. */
  pic?: string | string[]
  createtime?: string
  readcount?: Loose
  /** 1 not begun, 2 under way, 3 over. */
  activity_status?: Loose
}

/** An article on its own page. */
export interface ArticleDetail extends Omit<ArticleRecord, 'pic'> {
  pic?: string
  /** 1: further pages of comments may be read. */
  canpl?: Loose
  zan?: Loose
  /** 0: the member's level doesn't reach its files. */
  is_look_resource?: Loose
  /** 0: the member hasn't taken them yet. */
  is_have?: Loose
  /** 1: they may be kept on the phone. */
  is_download_resource?: Loose
}

/** A file that belongs to an article; its type is the file's ending. */
export interface ArticleResource {
  name?: string
  url: string
  type?: string
}

/** Amounts to choose from. */
export interface RewardData {
  money?: (number | string)[]
  score?: (number | string)[]
}
