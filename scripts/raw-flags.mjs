// The server sends the same value as a number here and as a text there, and the text "0" counts as yes. So what may be
// either mustn't be tested as it came, in scripts and templates alike.

const advice = 'It may come as the text "0", which counts as yes: read it with isSet, isOn, toNumber or same.'
const askers = ['filter', 'find', 'findIndex', 'findLast', 'some', 'every']

/** Where `file` tests a raw value, as faults for the compiler `ts` to tell. */
export function findRawFlags(ts, checker, file) {
  const { SyntaxKind: Kind, TypeFlags: Flags } = ts
  const faults = []

  /** It is a number or a text, or a field of which nobody has said what it is. */
  function isRaw(node) {
    const type = checker.getTypeAtLocation(node)
    const flags = (type.types ?? [type]).reduce((all, { flags }) => all | flags, 0)
    if (flags & Flags.Unknown) return isField(checker.getSymbolAtLocation(node.name ?? node))
    return !!(flags & Flags.String && flags & Flags.Number)
  }
  const isField = (symbol) =>
    symbol?.declarations?.some(({ kind }) => kind === Kind.PropertySignature || kind === Kind.BindingElement)

  /** What decides whether `node` holds. The left sides of && and || are looked at by themselves. */
  function test(node) {
    if (node.kind === Kind.ParenthesizedExpression) test(node.expression)
    else if (isAndOr(node)) test(node.right)
    else if (isRaw(node)) tell(node.name ?? node)
  }

  function tell({ pos, end }) {
    const start = ts.skipTrivia(file.text, pos)
    faults.push({ file, start, length: end - start, category: 1, code: 'raw', messageText: advice })
  }

  const isOperator = (node, ...kinds) =>
    node.kind === Kind.BinaryExpression && kinds.includes(node.operatorToken.kind)
  const isAndOr = (node) => isOperator(node, Kind.AmpersandAmpersandToken, Kind.BarBarToken)
  const isSameAs = (node) => isOperator(node, Kind.EqualsEqualsEqualsToken, Kind.ExclamationEqualsEqualsToken)
  const isLiteral = ({ kind }) => kind === Kind.NumericLiteral || kind === Kind.StringLiteral

  function look(node) {
    const { kind, left, right } = node
    if (kind === Kind.IfStatement) test(node.expression)
    else if (kind === Kind.ConditionalExpression) test(node.condition)
    else if (kind === Kind.PrefixUnaryExpression && node.operator === Kind.ExclamationToken)
      test(node.operand)
    else if (isAndOr(node)) {
      // `sales || 0` is 0 either way.
      if (!isLiteral(right) || +right.text) test(left)
    } else if (isSameAs(node)) {
      if (isLiteral(right) && right.text && !isNaN(right.text) && isRaw(left)) tell(left.name ?? left)
    } else if (kind === Kind.CallExpression && askers.includes(node.expression.name?.escapedText)) {
      const { body } = node.arguments[0] ?? {}
      if (body && body.kind !== Kind.Block) test(body)
    } else if (kind === Kind.PropertyAssignment && node.name.escapedText === 'class') {
      // <p :class="{ red: order.late }">
      const { properties = [] } = ts.skipParentheses(node.initializer)
      for (const { initializer } of properties) if (initializer) test(initializer)
    }
    ts.forEachChild(node, look)
  }
  look(file)
  return faults
}
