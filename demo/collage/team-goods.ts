import { pageOf, type Ask, type Fields } from '../ask'
import { offeredGood, offerPrice, offerRow, offerRows } from '../activities/offers'
import { couponsOnOffer } from '../coupons/coupons'
import { posterOf } from '../drawings/poster'
import { categoryTree, isIn as isOfCategory, searchGoods } from '../goods/catalogue'
import { isFavourite } from '../goods/favourites'
import type { Good } from '../goods/goods'
import { detailOf, goodWith } from '../goods/product'
import { productRecord } from '../goods/product-page'
import { reviewsOf } from '../goods/reviews'
import { specsOf } from '../goods/specs'
import { sellerOf } from '../merchants/merchants'
import { yuan } from '../texts'
import { isIn, now, teams, type Team, type TeamActivity } from './teams'

/** What the catalogues, the page of a product and that of a team answer. */
export function teamGoods(activity: TeamActivity) {
  const offered = () => offerRows(activity).map(({ id }) => goodWith(id)!)
  const isOffered = (category: Fields) => offered().some((good) => isOfCategory(good, category.id))

  /** The product with its specs, each at the price of a team and alone. */
  function detail(good: Good): Fields {
    const { detail: description, ...record } = productRecord(good)
    const { guigedata, guigelist } = detailOf(good)
    for (const spec of specsOf(good)) {
      const prices = { market_price: spec.price.toFixed(2), sell_price: yuan(offerPrice(activity, spec)) }
      Object.assign(guigelist![spec.ks], prices)
    }
    return {
      product: { ...record, ...offerRow(activity, good) },
      pagecontent: JSON.parse(description),
      guigedata,
      guigelist,
      nowtime: now(),
    }
  }

  function found({ data }: Ask): Fields[] {
    const goods = offered()
    return searchGoods(data)
      .filter((good) => goods.includes(good))
      .map((good) => offerRow(activity, good))
  }

  return {
    classify({ data }: Ask) {
      const tree = categoryTree(Number(data.bid) || 0, 2).filter(isOffered)
      return {
        status: 1,
        data: tree.map(({ child, ...one }) => ({ ...one, child: child.filter(isOffered) })),
      }
    },

    /** The rows by both names that lists read. */
    prolist(ask: Ask) {
      const rows = pageOf(found(ask), ask)
      return { status: 1, data: rows, datalist: rows }
    },

    product({ data, session: { member } }: Ask) {
      const good = offeredGood(activity, data.id)
      const open = teams.rows.filter((team) => {
        return (
          team.activity === activity && team.proid === good.id && team.status === 1 && !isIn(team, member)
        )
      })
      const reviews = reviewsOf(good.id)
      return {
        status: 1,
        ...detail(good),
        teamList: open.map(teamRow),
        teamCount: open.reduce((sum, { members }) => sum + members.length, 0),
        shopset: { comment: 1, showjd: 1 },
        commentcount: reviews.length,
        commentlist: reviews.slice(0, 1),
        business: sellerOf(good.bid),
        couponlist: activity === 'collage' ? couponsOnOffer(good.bid, member) : [],
        isfavorite: !!member && isFavourite(member, activity, good.id),
      }
    },

    team({ data, session: { member } }: Ask) {
      const team = teams.find(data.teamid, '该团不存在')
      const free = Math.max(0, team.teamnum - team.members.length)
      const members = team.members.map(({ id, headimg, iszj }) => ({ id, headimg, iszj }))
      return {
        status: 1,
        ...detail(offeredGood(activity, team.proid)),
        team: teamRow(team),
        userlist: [...members, ...Array.from({ length: free }, () => ({ id: 0, headimg: '' }))],
        haveme: isIn(team, member) ? 1 : 0,
      }
    },

    getposter({ data, session: { member } }: Ask) {
      const good = offeredGood(activity, data.proid)
      return { status: 1, poster: posterOf(good, member, activity, data.teamid) }
    },
  }
}

const teamRow = ({ id, members, teamnum, status, endtime }: Team): Fields => ({
  id,
  mid: members[0].id,
  headimg: members[0].headimg,
  teamnum,
  num: members.length,
  status,
  endtime,
})
