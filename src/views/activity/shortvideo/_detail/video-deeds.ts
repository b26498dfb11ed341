import { App, isOn, same, stillSo, toList, toNumber, type OpenPage } from '@/app'
import { inTurn } from '@/components/discussion/like'
import { openSharing } from '@/components/goods/share-sheet/open-share-sheet'
import type { ShortVideo } from '@/records/short-video'
import CommentSheet from './comment-sheet.vue'
import GoodsSheet from './goods-sheet.vue'
import { onlyLink } from './video-links'

type Likes = Pick<ShortVideo, 'iszan' | 'zan_num'>

/** Each deed belongs to the video it is done with, whichever is in front by the time of the answer. */
export const likeVideo = (page: OpenPage, video: ShortVideo) =>
  inTurn(page, video, () => sendLike(page, video))

function sendLike(page: OpenPage, video: ShortVideo) {
  return page.act<Likes>(
    'ApiShortvideo/zan',
    { id: video.id },
    {
      confirm: () => stillSo(page),
      quiet: true,
      waiting: false,
      success: ({ iszan }) => iszan !== undefined,
      // Sent again it would take the like back: how things stand now tells what became of it.
      async lost() {
        const answer = await App.post('ApiShortvideo/detail', { id: video.id })
        const now = toList(answer?.videoList).find(({ id }) => same(id, video.id))
        return now && { status: 1, iszan: now.iszan, zan_num: now.zan_num }
      },
      then({ iszan, zan_num }) {
        video.iszan = iszan
        video.zan_num = zan_num
      },
    },
  )
}

export const openComments = (page: OpenPage, video: ShortVideo) => page.openDialog(CommentSheet, { video })

export function openProducts(page: OpenPage, video: ShortVideo) {
  const link = onlyLink(video)
  if (link) page.goto(link)
  else page.openDialog(GoodsSheet, { video })
}

export function shareVideo(page: OpenPage, video: ShortVideo) {
  const { id, name = '', description, coverimg } = video
  return openSharing(page, {
    title: name,
    summary: description,
    picture: coverimg,
    path: `/${page.path}`,
    scene: `id_${id}`,
    poster: { endpoint: 'ApiShortvideo/getposter', keys: { id } },
    async shared(as) {
      // The server counts its posters itself.
      const answer =
        as === 'poster' ? { status: 1 } : await App.report('ApiShortvideo/addsharenum', { id }, 'POST')
      if (isOn(answer?.status)) video.share_num = toNumber(video.share_num) + 1
    },
  })
}
