/*
 * Builds the sample articles once, when the module loads, from short tuples of text. An article's
 * place in the tuples gives its id, its age and its first read count. The resulting objects are
 * live: ApiArticle raises their read count as they are opened.
 */
import type { PageBlock } from '@/records/page-block'
import { block, pageOfBlocks } from '../pages/blocks'
import { timeText } from '../texts'

interface Article {
  id: number
  cid: number
  name: string
  subname: string
  pic: string
  createtime: string
  readcount: number
  blocks: PageBlock[]
  /** Only members who have taken them open these. */
  files?: { name: string; url: string; type: string }[]
}

export const subjects = [
  { id: 1, name: '茶事' },
  { id: 2, name: '家居' },
  { id: 3, name: '户外' },
]

/**
 * Newest first. Add new texts at the end: one put in front shifts every id, and the sample comment
 * on article 1 would then belong to another text.
 */
const texts: [cid: number, name: string, subname: string, pic: string, paragraphs: string[]][] = [
  [
    1,
    '一杯好茶从水开始',
    '水温、投茶量和时间，三件小事',
    'teapot',
    [
      '水烧到九十度，先温杯。',
      '三克茶配一百五十毫升水，三十秒出汤，之后每泡多十秒。',
      '喝完记得把茶底倒出来，壶身用热水冲净晾干。',
    ],
  ],
  [
    2,
    '小户型也能有一个阅读角',
    '一盏灯、一把椅子、半平方米',
    'armchair',
    ['先找一面安静的墙。', '灯放在惯用手的另一侧，光就不会被手挡住。'],
  ],
  [
    3,
    '第一次露营带什么',
    '清单之外，还有一条原则：带走所有垃圾',
    'tent',
    ['帐篷、防潮垫、睡袋、头灯，缺一不可。', '入营前看好天气和风向，帐篷门背风。'],
  ],
  [
    2,
    '锅具开锅与养护，一篇讲清楚',
    '铁锅、不粘锅和砂锅各不相同',
    'pan',
    ['铁锅第一次用，先烧热再抹油，反复三遍。', '不粘锅不用钢丝球，砂锅不骤冷骤热。'],
  ],
]

const day = 86_400_000

/**
 * For the third text `age` is 2: its id is 3, it starts with 1280 - 434 = 846 reads and is dated
 * six days before the start.
 */
export const articles: Article[] = texts.map(([cid, name, subname, pic, paragraphs], age) => ({
  id: age + 1,
  cid,
  name,
  subname,
  pic: `/upload/${pic}.svg`,
  readcount: 1280 - age * 217,
  createtime: timeText(new Date(Date.now() - age * 3 * day)).slice(0, 16),
  blocks: pageOfBlocks(
    block(
      'richtext',
      { padding_x: 16, padding_y: 10 },
      '',
      paragraphs.map((text) => `<p>${text}</p>`).join(''),
    ),
    block('picture', { padding_x: 16 }, [{ imgurl: `/upload/${pic}.svg`, hrefurl: '' }]),
  ),
  ...(age === 0 && {
    files: [
      { name: '泡茶时的背景音乐', url: '/sound/60.wav', type: 'mp3' },
      { name: '冲泡步骤图', url: '/upload/teapot.svg', type: 'png' },
    ],
  }),
}))
