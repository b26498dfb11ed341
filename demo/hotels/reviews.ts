/*
 * Keeps the reviews of stays in one store for all members, filled with a few samples. The order
 * handlers add a guest's review to it after departure, and the hotel pages read it back by hotel,
 * so a new review counts there at once.
 */
import { ofAll } from '../records'
import { inDays, timeText } from '../texts'
import { faceOf } from '../members'

interface StayReview {
  id: number
  hotelid: number
  roomname: string
  nickname: string
  headimg: string
  score: number | string
  createtime: string
  content: string
  content_pic: string[] | ''
  reply_content?: string
}

/**
 * `days` sets the age of the review and also picks the face. `more` is spread last, so a sample
 * can replace any default, such as its score or room.
 */
const written = (hotelid: number, days: number, nickname: string, content: string, more = {}) => ({
  hotelid,
  nickname,
  content,
  headimg: faceOf(days),
  score: 5,
  createtime: timeText(inDays(-days)),
  content_pic: '' as const,
  roomname: hotelid === 1 ? '湖景大床房' : '竹影榻榻米',
  ...more,
})

export const stayReviews = ofAll<StayReview>([
  written(1, 3, '早睡早起的阿哲', '拉开窗帘就是湖，早餐的葱包桧很香。', {
    content_pic: ['/upload/hotel-lake.svg', '/upload/room-queen.svg'],
  }),
  written(1, 9, '林**', '位置没得说，走路就能到湖边。', { roomname: '花园双床房' }),
  written(1, 16, '山里的风', '周末电梯要等一会儿。', {
    score: 3,
    reply_content: '谢谢您的提醒，周末我们会多安排一位同事引导。',
  }),
  written(2, 5, '豆**', '晚上能听见虫鸣，小狗也玩得很开心。'),
])

/**
 * Compares strictly, so an id from a request must be made a number first.
 */
export const reviewsOfHotel = (id: number) => stayReviews.rows.filter(({ hotelid }) => hotelid === id)
