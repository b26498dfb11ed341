import { filled, toNumber, yuan } from '@/app'
import type { Loose } from '@/records/loose'
import { dispatch, type Held } from './change-order'

/** Hands an order to a delivery platform, which sends somebody at once. */
export function sendInstantly(held: Held) {
  const { bid, freight_price } = held.order
  const price = toNumber(bid) ? filled`需扣除配送费￥${yuan(freight_price)}` : '并扣除相应费用'
  const words = ['选择即时配送，订单将派单到第三方配送平台', price, '确定要派单吗？']
  return dispatch(held, 'ApiAdminOrder/peisongWx', {}, { confirm: words.filter(Boolean).join('，') })
}

/** What 麦芽田 may be told of an order; its shop 0 is the usual one. */
interface Told {
  myt_weight: string
  myt_remark: string
  myt_shop_id: Loose
}

const nothing: Told = { myt_weight: '', myt_remark: '', myt_shop_id: 0 }

/** The same by 麦芽田; `close` closes the form in which it was told. */
export const sendByMaiyatian = (held: Held, told = nothing, close?: () => void) =>
  dispatch(
    held,
    'ApiAdminOrder/peisong',
    { ...told },
    {
      confirm: '选择麦芽田配送，订单将派单到第三方配送平台，并扣除相应费用，确定要派单吗？',
      success: '1',
      refusal: 'alert',
      close,
    },
  )
