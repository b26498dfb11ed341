import vue from '@vitejs/plugin-vue'
import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vitest/config'

export default defineConfig({
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  // What an operator has set for their own shop is no matter of the tests.
  envDir: false,
  test: {
    // A busy machine is slow, not wrong.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 10_000 } },
    projects: [
      {
        extends: true,
        plugins: [vue({ template: { transformAssetUrls: false } })],
        test: {
          name: 'rules',
          // `npm run trial` is no test: it looks for faults where nobody expects any.
          include: process.env.TRIAL ? ['scripts/trial.ts'] : ['{src,demo,scripts}/**/*.test.{ts,mjs}'],
          environment: 'happy-dom',
          isolate: false,
          setupFiles: 'tests/afresh.ts',
          // Its controls import their styles.
          server: { deps: { inline: ['vant'] } },
        },
      },
      {
        extends: true,
        test: {
          name: 'walks',
          include: ['tests/**/*.test.ts'],
          globalSetup: 'tests/serve.ts',
          // A worker keeps its browser from file to file.
          isolate: false,
          maxWorkers: '100%',
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
})
