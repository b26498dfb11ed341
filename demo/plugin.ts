import type { Server } from 'node:http'
import { fileURLToPath } from 'node:url'
import { createServer, type Connect, type Plugin, type ViteDevServer } from 'vite'

type Platform = typeof import('./server')

/**
 * Mounts the demo platform into the server that serves the app. Its code is loaded through Vite, so that a
 * changed answer counts from the next request on.
 */
export function demoPlatform(): Plugin {
  return {
    name: 'demo-platform',
    configureServer(server) {
      mount(server, server.middlewares, server.httpServer as Server | null)
    },
    async configurePreviewServer(preview) {
      const loader = await createServer({
        configFile: false,
        resolve: { alias: { '@': fileURLToPath(new URL('../src', import.meta.url)) } },
        server: { middlewareMode: true, ws: false, watch: null },
        appType: 'custom',
        optimizeDeps: { noDiscovery: true },
      })
      preview.httpServer.on('close', () => loader.close())
      mount(loader, preview.middlewares, preview.httpServer as Server)
    },
  }
}

function mount(loader: ViteDevServer, middlewares: Connect.Server, http: Server | null) {
  const platform = () => loader.ssrLoadModule('/demo/server.ts') as Promise<Platform>
  middlewares.use((request, response, next) => {
    platform()
      .then((loaded) => loaded.serve(request, response, next))
      .catch(next)
  })
  http?.on('upgrade', (request, socket, head) => {
    if (request.url === '/wss') platform().then((loaded) => loaded.greet(request, socket, head))
  })
}
