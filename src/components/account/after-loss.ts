import { App, same } from '@/app'

/**
 * As `lost` of a login or a registration: a code or a number counts only once, but every answer tells who is logged
 * in by now.
 */
export async function findEntered() {
  const before = App.globalData.mid
  await App.get('ApiIndex/linked')
  const { mid } = App.globalData
  return !same(mid, 0) && !same(mid, before) && { msg: '登录成功' }
}

/** As `lost` of a new password: the first use of it shows whether it counts. */
export const trustPassword = async () => ({ msg: '新密码可能已经生效，请先用它试一次' })
