/*
 * Builds the settings that the app starts with: name, logo, colours, renamed words and the tab
 * bar. Only the member's id and the session's id depend on who asks; the rest is fixed.
 */
import type { Ask, Fields } from './ask'

/** What the operator has set for the whole app. */
export function initdata({ session }: Ask): Fields {
  // One icon name gives both pictures: 'tab-home' becomes tab-home.png and, for the selected tab,
  // tab-home-on.png.
  const item = (pagePath: string, text: string, icon: string) => ({
    pagePath,
    text,
    iconPath: `/upload/tabs/${icon}.png`,
    selectedIconPath: `/upload/tabs/${icon}-on.png`,
  })
  // Each rgb object repeats its hex colour in decimal, #ff683b as 255, 104, 59, so the two must
  // change together. `mid` is 0 while nobody is logged in.
  return {
    name: '小满生活',
    logo: '/upload/logo-home.svg',
    desc: '把日子过成喜欢的样子',
    color1: '#ff683b',
    color1rgb: { red: 255, green: 104, blue: 59 },
    color2: '#ffa03b',
    color2rgb: { red: 255, green: 160, blue: 59 },
    textset: { 佣金: '奖励金' },
    sharelist: [],
    kfurl: '',
    mid: session.member?.id ?? 0,
    session_id: session.id,
    isdouyin: 0,
    encryptparamtype: 0,
    menudata: {
      list: [
        item('/pages/index/index', '首页', 'tab-home'),
        item('/pages/shop/classify', '分类', 'tab-class'),
        item('/pages/shop/cart', '购物车', 'tab-cart'),
        item('/pages/my/usercenter', '我的', 'tab-my'),
      ],
    },
  }
}
