import vue from '@vitejs/plugin-vue'
import { VantResolver } from '@vant/auto-import-resolver'
import { fileURLToPath } from 'node:url'
import components from 'unplugin-vue-components/vite'
import { defineConfig } from 'vite'
import { demoPlatform } from './demo/plugin.ts'
import { vantInRem } from './scripts/in-rem.ts'
import { oldest, oldPhones } from './scripts/old-phones/old-phones.ts'
import { tappable } from './scripts/tappable.ts'

const port = Number(process.env.PORT ?? 5173)

/**
 * What belongs together comes in one file, with all that it stands on: on a slow line each file costs a way to the
 * server. First the app with its home page, then what nearly every customer opens next.
 */
const files = [
  // The first page asks for nothing that is named there.
  { name: 'endpoints', test: /src\/app\/assumed\//, priority: 4 },
  { name: 'app', test: /src\/main\.ts$/, priority: 3 },
  {
    name: 'goods',
    test: /views\/pages\/shop\/(product|prolist)\.vue$|buydialog\/buydialog\.vue$/,
    priority: 2,
  },
  {
    name: 'order',
    test: /views\/(pages\/shop\/cart|pagesB\/shop\/buy|pagesExt\/pay\/pay|pagesExt\/order\/(orderlist|detail))\.vue$/,
    priority: 1,
  },
]

export default defineConfig(({ command }) => ({
  // Relative, so that the build runs from any folder of a host and from inside a phone's shell.
  base: './',
  cacheDir: '.cache/vite',
  // What an operator sets is for their own shop; the demo shop hears none of it.
  envPrefix: command === 'build' ? 'VITE_' : 'DEMO_',
  // Builds for the walks are nothing to watch.
  server: { port, watch: { ignored: ['**/.cache/**'] } },
  preview: { port },
  build: {
    target: oldest,
    modulePreload: { polyfill: false },
    rolldownOptions: { output: { codeSplitting: { groups: files } } },
  },
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  css: { postcss: { plugins: [vantInRem] } },
  plugins: [
    // Pictures of the app lie in public/ and are named relative to the page that serves it.
    // With a comment beside its root element a component wouldn't take its parent's styles in the tests' build.
    vue({
      // Neither the app nor its controls use it.
      features: { optionsAPI: false },
      template: {
        transformAssetUrls: false,
        compilerOptions: { comments: false, nodeTransforms: [tappable] },
      },
    }),
    // <van-...> in a template brings the control with its style.
    components({ dts: false, dirs: [], resolvers: [VantResolver()] }),
    oldPhones(),
    demoPlatform(),
  ],
}))
