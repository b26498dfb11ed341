import type { ArticleRecord, ArticleDetail, RewardData, ArticleResource } from '@/records/article'
import type { CommentRecord } from '@/records/discussion'
import type { Loose } from '@/records/loose'
import type { PageBlock } from '@/records/page-block'

export interface ArticlesAnswers {
  'ApiArticle/detail': {
    detail: ArticleDetail
    pagecontent?: PageBlock[] | string
    plcount?: Loose
    iszan?: Loose | boolean
    reward?: Loose | boolean
    reward_data?: RewardData
    /** Where the text leads as a whole. */
    richtype?: Loose
    richurl?: string
    resources?: ArticleResource[]
  }
  'ApiArticle/fujian': {
    detail: ArticleDetail
    resources?: ArticleResource[]
  }
  'ApiArticle/getartlist': {
    data: ArticleRecord[] | ''
    title?: string
    /** 0 a list, 1 two in a row, 2 a waterfall, 3 large cards, 4 three in a row, 5 all pictures of each. */
    listtype?: Loose
    clist?: { id: Loose; name: string }[]
    set?: { title_size?: Loose; show_time?: Loose; show_readcount?: Loose }
    /** The articles are those of a region. */
    showlocation?: Loose | boolean
  }
  'ApiArticle/getpllist': { data: CommentRecord[] | '' }
  'ApiArticle/getResourceList': {
    data: ResourceSet[] | ''
    title?: string
  }
}

interface ResourceSet {
  id: Loose
  name: string
  subname?: string
  pic?: string
  createtime?: string
}
