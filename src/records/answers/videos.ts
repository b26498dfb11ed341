/*
 * Types the answers of the short video pages, keyed by endpoint.
 */
import type { Flag } from '@/records/loose'
import type { VideoProduct, ShortVideo, VideoMerchant, Sharer, VideoComment } from '@/records/short-video'

export interface VideosAnswers {
  'ApiShortvideo/detail': {
    /**
     * Unlike the lists under `datalist`, this one isn't typed as possibly ''.
     */
    videoList: ShortVideo[]
    shortvideo_style?: Flag
    video_gesture?: Flag
    binfo?: VideoMerchant
    bottomshare_status?: Flag
    islooklog?: Flag
  }
  'ApiShortvideo/getcommentlist': { data: VideoComment[] | '' }
  'ApiShortvideo/getprolist': { data: VideoProduct[] | '' }
  'ApiShortvideo/getshareinfor': {
    /**
     * Two levels are optional, so reach the sharer through `data?.shareinfor`.
     */
    data?: { shareinfor?: Sharer }
  }
  'ApiShortvideo/index': { datalist: ShortVideo[] | '' }
  'ApiShortvideo/looklog': { datalist: ShortVideo[] | '' }
}
