import { reactive } from 'vue'
import { App, thisPage } from '@/app'
import AgreementText from './agreement-text.vue'

export interface Agreement {
  name: string
  /** Rich text. */
  content: string
}

interface AgreementSettings {
  /** None: nothing has to be agreed to. */
  agreements: Agreement[]
  /** The first one must have been read to its end. */
  toEnd?: boolean
  /** The caption of a refusal, which also takes back what was agreed to. */
  refusal?: string
  /** Who closes the text has agreed to it. */
  closingAgrees?: boolean
}

export type AgreementGate = ReturnType<typeof useAgreement>

/** What a page's member has to agree to; `<AgreementLine :gate="gate" />` shows it. */
export function useAgreement(settings: () => AgreementSettings) {
  const page = thisPage()

  const gate = reactive({
    agreed: false,
    wasRead: false,

    get agreements() {
      return settings().agreements
    },

    get isOpen(): boolean {
      return gate.agreed || !gate.agreements.length
    },

    /** Shows an agreement; the member may accept or refuse it there. */
    async read(place = 0) {
      const { agreements, toEnd, refusal, closingAgrees } = settings()
      const mustRead = toEnd && place === 0 && !gate.wasRead
      const decision = await page.openDialog<boolean>(AgreementText, {
        ...agreements[place],
        refusal,
        toEnd: mustRead,
      })
      const accepted = decision ?? (closingAgrees || undefined)
      if (accepted === undefined) return
      gate.agreed = accepted
      if (accepted && place === 0) gate.wasRead = true
    },

    /** The tap on the box. */
    toggle() {
      if (!settings().toEnd || gate.wasRead || gate.agreed) gate.agreed = !gate.agreed
      else {
        App.error('请滑动到底部，阅读完协议！')
        gate.read()
      }
    },

    /** True once the member has agreed; asks when needed. */
    async pass(): Promise<boolean> {
      if (!gate.isOpen) await gate.read()
      return gate.isOpen
    },
  })
  return gate
}
