import vue from '@vitejs/plugin-vue'
import { VantResolver } from '@vant/auto-import-resolver'
import { fileURLToPath } from 'node:url'
import components from 'unplugin-vue-components/vite'
import { defineConfig, type Plugin } from 'vite'
import { demoPlatform } from './demo/plugin.ts'
import { iconFont } from './scripts/icon-font.ts'
import { vantInRem } from './scripts/in-rem.ts'
import { oldest, oldPhones } from './scripts/old-phones/old-phones.ts'
import { tappable } from './scripts/tappable.ts'

const port = Number(process.env.PORT ?? 5173)

const unusedAtHome =
  /src\/app\/(use-answer|use-paged-list|use-entry|keep-entry|newest-only|preview-image|features)\.ts$/

/**
 * What belongs together comes in one file, with all that it stands on and no file above has: on a slow line each file
 * costs a way to the server, and each page waits for whole files. A visit begins at the home page or at a link to one
 * of the pages below, so these ask for little that they don't use.
 */
const files = [
  // They run before the app has come; the second one only where a visit begins at a link.
  { name: 'first-page', test: /src\/first-page\.ts$/ },
  { name: 'first-questions', test: /src\/views\/first-questions\.ts$/ },
  // The first page asks for nothing that is named there.
  { name: 'endpoints', test: /src\/app\/assumed\// },
  // Nor does it use these.
  { name: 'loads', test: unusedAtHome, includeDependenciesRecursively: false },
  // With its home page.
  { name: 'app', test: /src\/main\.ts$/ },
  // What nearly every page stands on, without what is large and rare.
  {
    name: 'basics',
    test: /src\/phone\/(wechat|payment|until-back|not-available)|components\/(basics\/(?!parse|text-page)|forms\/(amount-field|choice-chips)|lists\/list-end\/|goods\/share-sheet\/shared-product)|vant\/es\/(icon|loading|composables)\//,
  },
  {
    name: 'fields',
    test: /components\/(forms\/(field-row|phone-field)|lists\/zq-tab)\.vue$/,
  },
  { name: 'cart', test: /components\/goods\/cart\/use-cart-lines/ },
  { name: 'dialog-controls', test: /src\/app\/dialog-controls\.ts$/ },
  { name: 'texts', test: /components\/(basics\/parse\/parse\.vue|forms\/agreement\/|account\/return-link)/ },
  { name: 'goods', test: /components\/goods\//, minShareCount: 25 },
  { name: 'product', test: /views\/pages\/shop\/product\.vue$/ },
  { name: 'menu', test: /views\/restaurant\/(shop|takeaway)\/index\.vue$/ },
  { name: 'article', test: /views\/pagesExt\/article\/detail\.vue$/ },
  { name: 'login', test: /views\/pages\/index\/login\.vue$/ },
  { name: 'forms', test: /components\/forms\//, minShareCount: 25 },
  {
    name: 'order',
    test: /views\/(pages\/shop\/cart|pagesB\/shop\/buy|pagesExt\/pay\/pay|pagesExt\/order\/(orderlist|detail))\.vue$/,
  },
].map((group, place, all) => ({ ...group, priority: all.length - place }))

/** Most of what a first page waits for runs at once: browsers that know this hint read it whole while it comes. */
const readAhead: Plugin = {
  name: 'read-ahead',
  generateBundle: {
    order: 'post',
    handler(_options, bundle) {
      for (const file of Object.values(bundle))
        if (file.type === 'chunk' && /^(app|basics|goods|product|menu|article|login)$/.test(file.name))
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`
    },
  },
}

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
    rolldownOptions: {
      treeshake: { moduleSideEffects: [{ test: unusedAtHome, sideEffects: false }] },
      output: {
        codeSplitting: { groups: files },
      },
    },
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
    iconFont(),
    readAhead,
    oldPhones(),
    demoPlatform(),
  ],
}))
