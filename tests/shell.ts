import { readFileSync } from 'node:fs'
import type { Route } from 'playwright-core'
import { inject, vi } from 'vitest'
import type { Customer } from './customer'

interface Call {
  callbackId: string
  pluginId: string
  methodName: string
  options: Record<string, unknown>
}

/** What a phone's plugins answer; a method that fails throws the plugin's error. */
type Plugins = Record<string, Record<string, (options: Record<string, unknown>) => object | undefined | void>>

const home = 'https://localhost'
const bridge = readFileSync(
  'node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js',
  'utf8',
)

/**
 * The app in the shell of an Android phone: it comes from an address of its own, and what it asks of the platform and
 * of the phone goes through the shell's own bridge, whose other end is played here.
 */
export async function openInShell({ context, screen }: Customer, link: string, plugins: Plugins) {
  const address = inject('address')
  const calls: Call[] = []

  await context.route(`${home}/**`, async (route: Route) => {
    const url = new URL(route.request().url())
    const wanted = url.searchParams.get('u') ?? `${address}${url.pathname.slice(1)}`
    await route.fulfill({ response: await route.fetch({ url: wanted }) }).catch(() => {})
  })

  const answer = (call: Call, result: object) =>
    screen.evaluate((result) => (window as never as Shell).Capacitor.fromNative(result), {
      ...call,
      ...result,
    })

  await context.exposeFunction('toPhone', async (text: string) => {
    const call = JSON.parse(text) as Call
    calls.push(call)
    const { pluginId, methodName, options } = call
    if (methodName === 'addListener') return
    try {
      const data =
        pluginId === 'CapacitorHttp' ? await exchange(options) : plugins[pluginId]?.[methodName]?.(options)
      await answer(call, { success: true, data })
    } catch (error) {
      await answer(call, { success: false, error })
    }
  })

  const headers = Object.entries({ ...plugins, CapacitorHttp: { request: true } }).map(([name, methods]) => ({
    name,
    methods: [
      { name: 'addListener' },
      ...Object.keys(methods).map((method) => ({ name: method, rtype: 'promise' })),
    ],
  }))
  await context.addInitScript(`
    window.ExternalConfig = { aid: 1, baseurl: ${JSON.stringify(address)} }
    window.WEBVIEW_SERVER_URL = '${home}'
    window.androidBridge = { postMessage: (text) => window.toPhone(text) }
    window.CapacitorHttpAndroidInterface = { isEnabled: () => true }
    window.Capacitor = { PluginHeaders: ${JSON.stringify(headers)} }
    ${bridge}`)
  await screen.goto(`${home}/#${link}`)

  return {
    calls,
    /** Something happens to the phone; as a real one does, it keeps this until the app listens. */
    async tell(plugin: string, eventName: string, data: object = {}) {
      const listeners = () =>
        calls.filter(
          ({ pluginId, methodName, options }) =>
            pluginId === plugin && methodName === 'addListener' && options.eventName === eventName,
        )
      await vi.waitUntil(() => listeners().length, 10_000)
      for (const listener of listeners()) await answer(listener, { success: true, save: true, data })
    },
  }
}

interface Shell {
  Capacitor: { fromNative(result: object): void }
}

/** The shell sends by itself what has a body. */
async function exchange({ url, method, data, headers }: Record<string, unknown>) {
  const body = typeof data === 'string' ? data : JSON.stringify(data)
  const response = await fetch(String(url), {
    method: String(method),
    headers: headers as Record<string, string>,
    body,
  })
  const type = response.headers.get('content-type') ?? ''
  return {
    status: response.status,
    url,
    headers: { 'Content-Type': type },
    data: type.startsWith('application/json') ? await response.json() : await response.text(),
  }
}
