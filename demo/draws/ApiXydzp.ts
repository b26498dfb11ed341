/*
 * Configures a prize draw at 10 points a go, five a day, with odds that add up to 100. The order
 * of the prizes matters: a prize's id is its place plus one.
 */
import { coupon, drawGame, points } from './games'

export const { index, draw, myprize, saveaddress } = drawGame({
  name: '小满转盘，天天有礼',
  score: 10,
  perday: 5,
  prizes: [
    { name: '50积分', pic: '/upload/menu-score.svg', odds: 25, give: points(50) },
    { name: '手作粗陶马克杯', pic: '/upload/mug.svg', odds: 15 },
    { name: '20元优惠券', pic: '/upload/menu-coupon.svg', odds: 20, give: coupon(1) },
    { name: '谢谢参与', odds: 10, isNothing: true },
    { name: '10积分', pic: '/upload/menu-score.svg', odds: 20, give: points(10) },
    { name: '新疆长绒棉水洗四件套', pic: '/upload/bedding.svg', odds: 10 },
  ],
})
