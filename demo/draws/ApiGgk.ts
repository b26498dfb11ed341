/*
 * Configures a prize draw that costs nothing, as `score` is 0, with three draws a day and odds
 * that add up to 100; drawGame supplies the four endpoints.
 */
import { coupon, drawGame, points } from './games'

export const { index, draw, myprize, saveaddress } = drawGame({
  name: '刮一刮，喝好茶',
  score: 0,
  perday: 3,
  prizes: [
    { name: '20积分', pic: '/upload/menu-score.svg', odds: 30, give: points(20) },
    { name: '春茶尝鲜券', pic: '/upload/menu-coupon.svg', odds: 30, give: coupon(5) },
    { name: '明前龙井一罐', pic: '/upload/teacan.svg', odds: 20 },
    { name: '谢谢参与', odds: 20, isNothing: true },
  ],
})
