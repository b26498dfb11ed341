import { get } from './request'
import { toList } from './values'

let asked: Promise<string[] | undefined> | undefined

async function ask() {
  const answer = await get<{ data?: string[] }>('ApiIndex/getCustom')
  // What got no answer is asked again.
  if (!answer) asked = undefined
  return answer && toList(answer.data)
}

/** Whether the operator has an optional feature, by its name at the platform; asked once per run. */
export async function hasFeature(name: string): Promise<boolean> {
  return !!(await (asked ??= ask()))?.includes(name)
}
