import { shallowRef } from 'vue'
import { App, isOn, thisPage } from '@/app'
import { weixin, type SignInWay } from '@/app/sign-in-ways'
import type { AgreementGate } from '@/components/forms/agreement/use-agreement'
import type { MissingParts } from '@/records/account'
import { stepOfStatus, type Step } from './steps'

/** An account that signed in elsewhere and still lacks something. */
export interface OpenAccount extends MissingParts {
  step: Step
  /** The endpoint that completes it: its provider's own. */
  register: string
}

const timeToRead = 1000

/** Signing in through WeChat, Apple or Google; `leave` follows a login. */
export function useSignIn(gate: AgreementGate, leave: () => void) {
  const page = thisPage()
  const { logintype, login_bind } = page.opt
  const asked = Object.values(stepOfStatus).find((step) => String(step) === logintype)
  const open = shallowRef<OpenAccount | undefined>(
    asked && { step: asked, login_bind, register: weixin.register },
  )

  async function signIn({ ask, register }: SignInWay) {
    if (page.acting) return
    page.acting = true
    try {
      if (!(await gate.pass())) return
      const answer = await App.showLoading(ask, '授权中')
      if (!answer) return
      const { status, msg, login_bind, login_setnickname } = answer
      const step = stepOfStatus[String(status)]
      if (step) {
        open.value = { step, login_bind, login_setnickname, register }
        // The back key leads to the form that lay there before.
        const forget = page.addLayer(() => {
          forget()
          open.value = undefined
        })
      } else if (isOn(status)) {
        App.success(msg)
        await new Promise((resolve) => setTimeout(resolve, timeToRead))
        leave()
      } else {
        App.error(msg)
      }
    } finally {
      page.acting = false
    }
  }

  return { open, signIn }
}
