/*
 * Gathers the app's state and services into one object, and re-exports by name the helpers,
 * composables and types that pages import directly. Its entries are mostly the imported functions
 * themselves, so a call through `App` runs the same code as a direct import. `App.globalData` is
 * the very reactive object that other modules import, so a change made through either is seen by
 * both. Scanning and saving are wrapped instead, and load their modules when first called.
 */
import { getCache, removeCache, setCache } from './cache'
import { Debounce, inArray, isEmpty, isIdCard, isNull, isPhone, parseJSON, Throttle } from './checks'
import { alert, askText, chooseItem, confirm, error, showLoading, success } from './dialogs'
import { getDistance } from './geo'
import { globalData } from './global-data'
import { getopts, getparams } from './links'
import { followLocation, getLocation } from './location'
import { getLocationCache, setLocationCache, setLocationCacheData } from './member-place'
import { goback, goto } from './navigation'
import { get, post, report, send } from './request'
import { showMap } from './show-map'
import { sendSocketMessage, takeSocketOver } from './socket'
import { chooseFile, chooseFilm, chooseImage, upload } from './uploads'
import { copyText } from '@/phone/clipboard'

/** The application object: state and services that every page reaches. */
export const App = {
  globalData,
  get,
  post,
  send,
  report,
  goto,
  goback,
  getopts,
  getparams,
  alert,
  confirm,
  success,
  error,
  showLoading,
  chooseItem,
  askText,
  sendSocketMessage,
  takeSocketOver,
  getLocation,
  followLocation,
  /** These come when somebody wants them. */
  scan: async () => (await import('./scan')).scan(),
  // The module is fetched on the first call and reused by later ones. If fetching it fails, the
  // returned promise rejects just as it does when the saving itself rejects, so a caller has to
  // reckon with both.
  saveFile: async (address: string) => (await import('./save-file')).saveFile(address),
  // `isFilm` is handed on as it came; left out, it arrives as undefined, and `saveToAlbum` decides
  // what that means.
  saveToAlbum: async (addresses: string[], isFilm?: boolean) =>
    (await import('./save-to-album')).saveToAlbum(addresses, isFilm),
  getDistance,
  chooseImage,
  chooseFile,
  chooseFilm,
  upload,
  showMap,
  getLocationCache,
  setLocationCache,
  setLocationCacheData,
  getCache,
  setCache,
  removeCache,
  isPhone,
  isIdCard,
  isNull,
  isEmpty,
  inArray,
  parseJSON,
  Debounce,
  Throttle,
}

/** Copies what the member asked for, and says so. */
export async function copy(text: unknown, done = '复制成功', failed = '复制失败') {
  // Null and undefined are copied as "", while 0 is copied as "0", because `??` replaces only the
  // first two. The words are chosen after `copyText` has finished; should it reject, nothing is
  // shown and the caller gets the rejection.
  error((await copyText(String(text ?? ''))) ? done : failed)
}

export * as assumed from './assumed'
export { createChannel } from './channel'
export { keepEntry } from './keep-entry'
export type { Answer } from './request'
export type { OpenPage, SocketMessage } from './open-page'
export { inArray, isEmpty } from './checks'
export { emptyOne, inPart, type Fault } from './faults'
export { hasFeature } from './features'
export { previewImage } from './preview-image'
export { cashierLink, decodeOption, merchantLink } from './links'
export { placeFinder } from './location'
export { memberPlace } from './member-place'
export { cents, fromCents, inYuan, isAmount, priced, yuan } from './money'
export { addressText, personName, t, timeText, today } from './text'
export { setReferrer } from './referrer'
export { isRefused } from './refusal'
export { newestOnly } from './newest-only'
export { addedTo, newestOf, since, type Found } from './outcome'
export { stillSo } from './still-so'
export { hasPlace } from './show-map'
export { useAnswer } from './use-answer'
export { useChoice, useEntry } from './use-entry'
export { clockText, useCountdown } from './use-countdown'
export { keepCurrent, reloadOnShow } from './stay-current'
export { onHanded, onHide, onPageScroll, onShow, thisPage } from './this-page'
export { refuseLoad, useLoad, usePage } from './use-page'
export { dropRow, usePagedList, type PagedList } from './use-paged-list'
export { filled, isOn, isSet, same, toList, toNumber } from './values'
