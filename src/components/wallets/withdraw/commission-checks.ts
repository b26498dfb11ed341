import { cents, toNumber } from '@/app'
import type { Check } from './amount-checks'

/** The operator pays out whole yuan (1), tens (2), hundreds (3) or thousands (4). */
const steps = [0, 1, 10, 100, 1000]
const stepOf = (type: unknown): number => steps[toNumber(type)] ?? 0

export const wholeSteps =
  (type: unknown): Check =>
  ({ money }) => {
    const step = stepOf(type)
    if (!step || cents(money) % (step * 100) === 0) return false
    return step === 1 ? '请输入整数' : `请输入${step}整倍整数`
  }

/** A withdrawal takes `ratio` points for every yuan; without a ratio there is no limit. */
export const pegged =
  (points: unknown, ratio: unknown, type: unknown): Check =>
  ({ money }) => {
    if (!(toNumber(ratio) > 0)) return false
    const most = Math.floor(cents(points) / toNumber(ratio))
    const step = (stepOf(type) || 0.01) * 100
    const told = Math.floor(most / step) * step
    return cents(money) > most && `提现积分不足，最高可提现${told / 100}`
  }
