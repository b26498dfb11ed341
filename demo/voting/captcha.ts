import type { Session } from '../members'
import { refuse } from '../ask'

/** The code that each session was last shown. */
const shown = new WeakMap<Session, string>()

/** A new code for the session, as a picture. */
export function drawCaptcha(session: Session): string {
  const code = String(Math.random()).slice(2, 6)
  shown.set(session, code)
  const digits = [...code].map((digit, place) => {
    const [x, turn] = [22 + place * 30, Math.round(Math.random() * 40 - 20)]
    return `<text x="${x}" y="40" transform="rotate(${turn} ${x} 32)">${digit}</text>`
  })
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 140 56"><path fill="#eef1f6" d="M0 0h140v56H0z"/>
    <path fill="none" stroke="#9aa7c2" stroke-width="2" d="M0 ${10 + Math.random() * 30}q70 ${Math.random() * 50 - 25} 140 8"/>
    <g font-family="sans-serif" font-size="32" font-weight="700" text-anchor="middle" fill="#33507f">${digits.join('')}</g></svg>`
}

/** A code counts once, right or wrong. */
export function checkCaptcha(session: Session, code: unknown) {
  const wanted = shown.get(session)
  shown.delete(session)
  if (!wanted || wanted !== String(code ?? '').trim()) refuse('验证码不正确')
}
