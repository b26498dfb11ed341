import { shallowRef, type ShallowRef } from 'vue'
import type { Answers } from '@/records/answers'
import { isRefused, isWhole, type Needs, type Success } from './refusal'
import { get, post, type Answer } from './request'
import { thisPage } from './this-page'
import { refuseLoad, useLoad } from './use-page'

interface AnswerOptions<T> {
  method?: 'GET' | 'POST'
  /** By default every status but 0 is a success. */
  success?: Success<Answer<T>>
  /** What follows a refused load once it is told; 'back' leaves the page, perhaps only one that shows nothing yet. */
  refused?: 'back' | 'back unless loaded' | ((answer: Answer<T>) => void)
  /** What is told of a refusal without words of its own. */
  denial?: string
  /** Without them there is no page, and the member can load again. */
  needs?: Needs<T>
  /** A look at each answer before it is drawn. */
  take?: (answer: Answer<T>) => void
}

/**
 * The page, or a part of it, is one answer of the server: asks for it on every load and keeps the newest.
 * `keys` may answer nothing when there is nothing to ask for.
 */
export function useAnswer<E extends keyof Answers>(
  endpoint: E,
  keys?: () => object | undefined,
  options?: AnswerOptions<Answers[E]>,
): ShallowRef<Answer<Answers[E]> | undefined>
export function useAnswer<T extends object>(
  endpoint: string,
  keys?: () => object | undefined,
  options?: AnswerOptions<T>,
): ShallowRef<Answer<T> | undefined>
export function useAnswer<T extends object>(
  endpoint: string,
  keys: () => object | undefined = () => ({}),
  options: AnswerOptions<T> = {},
): ShallowRef<Answer<T> | undefined> {
  const page = thisPage()
  const kept = shallowRef<Answer<T>>()
  useLoad(async () => {
    const sent = keys()
    if (!sent) return page.loaded()
    const answer = await (options.method === 'POST' ? post : get)<T>(endpoint, sent)
    if (!answer) return
    if (isRefused(answer, options.success)) return refuseLoad(page, answer, options.refused, options.denial)
    if (!isWhole(answer, options.needs)) return
    options.take?.(answer)
    kept.value = answer
    await page.loaded()
  })
  return kept
}
