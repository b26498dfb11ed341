import { isOn } from '@/app'
import { lettersOn } from '@/components/basics/letters-on'
import type { LoginSettings } from '@/records/account'

/** The operator's look as styles for the page and everything on it; what isn't set keeps the app's own. */
export function lookOf(settings: LoginSettings = {}): Record<string, string | undefined> {
  const { bgtype, bgcolor, bgimg, btntype, btncolor } = settings
  const picture = bgimg ? `url(${JSON.stringify(bgimg)}) 0 0 / 100% 100%` : undefined
  return {
    background: isOn(bgtype) ? bgcolor : picture,
    '--account-card': settings.cardcolor,
    '--account-title': settings.titlecolor,
    '--account-title-place': settings.titletype,
    '--account-button': Number(btntype) === 2 ? btncolor : undefined,
    '--account-button-text': settings.btnwordcolor,
    '--account-link': settings.regpwdbtncolor,
    '--code-color': settings.codecolor,
    '--agreement-tip': settings.xytipcolor,
    '--agreement-name': settings.xycolor,
  }
}

/** Where on the page a text stands decides how light it has to be. */
export function textsOf({ bgtype, bgcolor, bgimg, cardcolor }: LoginSettings = {}) {
  const onColour = lettersOn(bgcolor) ? lightText : undefined
  return {
    onGround: isOn(bgtype) ? onColour : bgimg ? haloed : undefined,
    onCard: lettersOn(cardcolor) ? lightText : undefined,
  }
}

const lightText = {
  color: '#fff',
  '--text': '#fff',
  '--text-soft': '#e0e0e4',
  '--text-faint': '#c4c4ca',
  '--line': 'rgb(255 255 255 / 18%)',
}
/** Nobody knows how light a picture is where the text stands. */
const haloed = {
  textShadow: '0 0 2px #fff, 0 0 2px #fff, 0 0 4px #fff, 0 0 8px #fff',
  '--text-soft': 'var(--text)',
}
