import { readFileSync } from 'node:fs'
import prettier from 'eslint-config-prettier'
import vue from 'eslint-plugin-vue'
import ts from 'typescript-eslint'

/** What `src/app/index.ts` hands on has one address. */
const handedOn = [
  ...readFileSync('src/app/index.ts', 'utf8').matchAll(/^export (?:type )?{([^}]*)} from '.\/([^']*)'/gm),
].map(([, names, file]) => ({
  name: `@/app/${file}`,
  importNames: names.match(/\w+/g).filter((name) => name !== 'type'),
  message: 'It comes from @/app.',
}))

/** What lies in `folder` imports nothing from these rooms. */
const callsNo = (folder, ...rooms) => ({
  files: [`${folder}/**`],
  rules: {
    'no-restricted-imports': ['error', { patterns: rooms.map((room) => `@/${room}`), paths: handedOn }],
  },
})

/** Words that look the same on every screen. */
const words = [
  ['¥', 'The money sign is ￥'],
  ['确 定|保 存|提 交', 'Words of buttons have no gaps'],
].flatMap(([found, message]) =>
  [`Literal[value=/${found}/]`, `TemplateElement[value.raw=/${found}/]`, `VText[value=/${found}/]`].map(
    (selector) => ({ selector, message }),
  ),
)

/** What is typed goes through few places, which hand on what is meant. */
const typed = [
  [
    'VElement[name="input"] VAttribute[key.name=/^(type|inputmode)$/][value.value=/^(decimal|number|digit)$/]',
    'Amounts are typed into AmountField',
  ],
  [
    'VElement[name="input"] VAttribute[key.name=/^(type|inputmode)$/][value.value="tel"]',
    'Phone numbers are typed into PhoneField',
  ],
  [
    'VElement[name=/^(input|textarea)$/] > VStartTag:not(:has(VLiteral[value="password"])) > VAttribute[key.name.name="model"][key.modifiers.length=0]',
    'Texts are typed into v-model.trim',
  ],
  [
    'VElement[name=/^(input|textarea)$/] VAttribute[key.name.name="bind"][key.argument.name="value"]',
    'Texts that are not set in place are typed into TextField',
  ],
  [
    'VElement[name="label"]:not(:has(VElement[rawName=/^(input|(Amount|Phone|Text)Field)$/])) VElement[rawName=/^(button|[A-Z].*)$/]',
    'A tap on a label presses the first button in it: let it stand alone, as in FieldRow',
  ],
].map(([selector, message]) => ({ selector, message }))

/** A page that opens first runs before the operator's words are known. */
const early = {
  selector: 'CallExpression[callee.name="t"]:not(:function *)',
  message:
    'Read once, before the words may have come. Call t in the template, a function or a computed value',
}

/** A money sign is followed by an amount as it is shown, never by one as it came or as it is sent. */
const shownAmounts = {
  create(context) {
    const check = (expression, sign) => {
      if (/￥\s*$/.test(sign) && !['yuan', 'inYuan'].includes(expression?.callee?.name))
        context.report({ node: expression, message: 'After a money sign stands yuan(…) or inYuan(…)' })
    }
    const scripts = {
      TemplateLiteral: ({ quasis, expressions }) =>
        expressions.forEach((expression, place) => check(expression, quasis[place].value.raw)),
      'BinaryExpression[operator="+"]': ({ left, right }) => check(right, left.value),
      // A sign that waits in a table for its amount.
      'Literal[value=/.￥$/]': (node) => check(node, node.value),
    }
    let sign
    const templates = {
      VText: ({ value }) => (sign = value.trim() ? value : sign),
      // Such as a field for an amount.
      'VElement[children.length=0]': () => (sign = ''),
      'VElement > VExpressionContainer'({ expression }) {
        check(expression, sign)
        sign = ''
      },
    }
    const { defineTemplateBodyVisitor: both } = context.sourceCode.parserServices
    return both ? both({ ...scripts, ...templates }, scripts) : scripts
  },
}

/** It would only keep lines short. */
const spread = {
  selector: 'ObjectExpression > SpreadElement > ObjectExpression',
  message: 'Its fields can stand in the object itself',
}

export default ts.config(
  { ignores: ['dist', 'public', '.cache', 'android*', 'ios*', 'phone'] },
  ...ts.configs.recommended,
  ...vue.configs['flat/recommended'],
  { files: ['**/*.vue'], languageOptions: { parserOptions: { parser: ts.parser } } },
  {
    files: ['src/**'],
    ignores: ['**/*.test.ts'],
    plugins: { app: { rules: { 'shown-amounts': shownAmounts } } },
    rules: { 'app/shown-amounts': 'error' },
  },
  {
    rules: {
      // The compiler knows the names better than the linter does.
      'no-undef': 'off',
      'no-console': 'error',
      '@typescript-eslint/no-non-null-assertion': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      // An open page is one shared object; the frame writes its fields.
      'vue/no-mutating-props': ['error', { shallowOnly: true }],
      // Pages are named by the platform's page table, many with one word.
      'vue/multi-word-component-names': 'off',
      // A prop that is absent is undefined, as its type says.
      'vue/require-default-prop': 'off',
      'no-restricted-syntax': ['error', ...words, early, spread],
      'vue/no-restricted-syntax': ['error', ...words, ...typed],
    },
  },
  {
    // Messages are sent as they were typed.
    files: ['src/components/forms/{amount,phone}-field.vue', 'src/components/chat/chat-view.vue'],
    rules: { 'vue/no-restricted-syntax': ['error', ...words] },
  },
  // Calls go one way: views, components, app, phone; records call nobody.
  callsNo('src/views', 'views'),
  callsNo('src/components', 'views'),
  callsNo('src/app', 'views', 'components'),
  callsNo('src/phone', 'views', 'components', 'app'),
  callsNo('src/records', 'views', 'components', 'app', 'phone'),
  {
    // They run before the app has come.
    files: ['src/components/restaurant/menu/visit.ts', 'src/views/pages/index/_index/place.ts'],
    rules: { 'no-restricted-imports': 'off' },
  },
  { files: ['eslint.config.js'], rules: { 'no-restricted-syntax': 'off' } },
  { files: ['scripts/**', 'demo/**', 'tests/**', 'vite.config.ts'], rules: { 'no-console': 'off' } },
  prettier,
)
