import { currentPosition, NoPosition, type Position, type PositionFailure } from '@/phone/position'
import { guardOf } from '@/phone/permissions'
import { requestPermissions } from './android-privacy'
import { getCache, setCache } from './cache'
import { alert } from './dialogs'

const lastKnown = 'getLocationCatch'

const messages: Record<Exclude<PositionFailure, 'refused'>, (text: string) => string> = {
  off: () => '请在系统设置中打开定位服务',
  network: () => '获取位置信息失败，网络异常',
  timeout: () => '获取位置信息失败，定位超时',
  other: (text) => '获取位置信息失败' + text,
}

/**
 * The member's position in gcj02, in need the last known one. Nothing when there is none; the member has then
 * been told why, where it is not their own refusal.
 */
export async function getLocation(): Promise<Position | undefined> {
  const allowed = await requestPermissions('ACCESS_FINE_LOCATION').catch(() => 0)
  if (allowed !== 1) return undefined
  return positionOrLast(({ reason, message }) => {
    if (reason !== 'refused') alert(messages[reason](message), '提示')
  })
}

/** The same for what asks again and again: the member is neither asked for the permission nor told anything. */
export async function followLocation(): Promise<Position | undefined> {
  const state = await guardOf('ACCESS_FINE_LOCATION')
    .state()
    .catch(() => 'refused')
  return state === 'granted' ? positionOrLast(() => {}) : undefined
}

/**
 * For a page that goes on without the place: when it opens the member is asked for it and told why it can't be found,
 * not with each further load.
 */
export function placeFinder(): () => Promise<Position | undefined> {
  let find = getLocation
  return () => {
    const found = find()
    find = followLocation
    return found
  }
}

async function positionOrLast(tell: (failure: NoPosition) => void): Promise<Position | undefined> {
  try {
    const position = await currentPosition()
    setCache(lastKnown, position)
    return position
  } catch (failure) {
    tell(failure instanceof NoPosition ? failure : new NoPosition('other'))
    return (getCache(lastKnown) as Position) || undefined
  }
}
