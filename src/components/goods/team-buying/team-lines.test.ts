/*
 * Pins the exact words on team cards and the reward promised to those who aren't drawn, by laying
 * small changes over one lucky product.
 */
import { expect, it } from 'vitest'
import type { TeamProduct } from '@/records/team'
import { luckyReward } from './lucky-reward'
import { cardWords, type TeamLine } from './team-lines'

const goods: TeamProduct = { id: 1, name: '', pic: '', sell_price: 9, sales: '3', teamnum: '3', gua_num: 1 }
/**
 * Three to a team and one winner leave two others. There is no `fy_money_val`, so `money` takes
 * its place and each of them gets 5.00.
 */
const lucky = { ...goods, money: '5', show_teamnum: 1, bzj_score: 20, bzj_commission: '1.50' }

it.each<[TeamLine, 'list' | 'category', Partial<TeamProduct>, string]>([
  ['collage', 'list', {}, '3人团 已拼成3件 去拼团'],
  ['collage', 'list', { collage_type: '1' }, '已拼成3件 去拼团'],
  ['collage', 'list', { collage_type: '0' }, '3人团 已拼成3件 去拼团'],
  ['luckycollage', 'list', {}, '3人拼 已拼成3件 3人拼团 1人得商品 2人各得5.00元参与奖'],
  ['luckycollage', 'list', { show_teamnum: 0 }, '3人拼 已拼成3件'],
  [
    'luckycollage',
    'list',
    { linktype: 1, bzjl_type: '4' },
    '3人拼 已拼成3件 3人拼团 1人得商品 2人各得5优惠券',
  ],
  ['luckycollage', 'category', {}, '3人拼 已拼3 3人拼团 1人得商品 2人各得5.00元参与奖'],
  ['luckycollage', 'category', { sales: 0, gua_num: 3 }, '3人拼 3人拼团 3人得商品'],
  [
    'luckycollage',
    'category',
    { gua_num: 2, linktype: 1, bzjl_type: 2 },
    '3人拼 已拼3 3人拼团 2人得商品 1人得20积分',
  ],
  ['luckycollage', 'category', { linktype: 1, bzjl_type: 4 }, '3人拼 已拼3 3人拼团 1人得商品'],
])('%s %s %j says %s', (line, place, its, words) => {
  const { tag, sold, rules = [], verb } = cardWords(line, { ...lucky, ...its }, place)
  // Empty parts are dropped before joining, so a missing tag or a `sold` of [''] leaves no stray
  // space.
  expect([tag, ...sold, ...rules, verb].filter(Boolean).join(' ')).toBe(words)
})

it.each<[Partial<TeamProduct>, string]>([
  [{ linktype: 1, bzjl_type: 1 }, '8.00元参与奖'],
  [{ linktype: 1, bzjl_type: 3 }, '1.50元佣金'],
  [{ linktype: '1', bzjl_type: '4' }, '优惠券'],
  [{ linktype: 1, bzjl_type: 9 }, ''],
  [{ linktype: 0, bzjl_type: 4 }, '8.00元参与奖'],
])('the page of a team with %j promises "%s"', (its, reward) => {
  // Here `fy_money_val` is set and wins over `money`, hence 8.00 and not 5.00. With `linktype` 0
  // the type 4 is ignored and the reward is money again; type 9 lies beyond the list of rewards
  // and gives "".
  expect(luckyReward({ ...lucky, fy_money_val: 8, ...its }, 'page')).toBe(reward)
})
