/*
 * Checks that a text is cut into plain pieces and links without losing a character.
 */
import { expect, it } from 'vitest'
import { textWithLinks } from './text-with-links'

it('finds the web addresses in a text', () => {
  expect(textWithLinks('码 A1，见 https://a.cn/x?y=1 或 WWW.b.cn\n谢谢')).toEqual([
    { text: '码 A1，见 ' },
    { text: 'https://a.cn/x?y=1', link: 'https://a.cn/x?y=1' },
    { text: ' 或 ' },
    { text: 'WWW.b.cn', link: 'http://WWW.b.cn' },
    { text: '\n谢谢' },
  ])
  // A Chinese comma ends the address, so the password stays out of the link.
  expect(textWithLinks('激活：https://a.cn/x，密码123。勿外传')).toEqual([
    { text: '激活：' },
    { text: 'https://a.cn/x', link: 'https://a.cn/x' },
    { text: '，密码123。勿外传' },
  ])
})
