// An endpoint's answer has one type, in `src/records/answers`. Said once more where it is asked, it would be another.

// The compiler's own number, which its command line keeps to itself.
const callable = 0

/** Where `file` says what an endpoint answers that is known there, as faults for the compiler `ts` to tell. */
export function findRetoldAnswers(ts, checker, file) {
  const faults = []

  /** The endpoints that the function itself knows: its first signature takes no others. */
  function knows(callee, endpoint) {
    const [first] = checker.getSignaturesOfType(checker.getTypeAtLocation(callee), callable)
    const known = first?.typeParameters && checker.getBaseConstraintOfType(first.typeParameters[0])
    return !!known?.types?.some(({ value }) => value === endpoint)
  }

  function look(node) {
    const [told] = (node.kind === ts.SyntaxKind.CallExpression && node.typeArguments) || []
    const endpoint = told && node.arguments[0] && checker.getTypeAtLocation(node.arguments[0]).value
    if (typeof endpoint === 'string' && knows(node.expression, endpoint)) {
      const start = ts.skipTrivia(file.text, told.pos)
      const messageText = `src/records/answers says what ${endpoint} answers.`
      faults.push({ file, start, length: told.end - start, category: 1, code: 'told', messageText })
    }
    ts.forEachChild(node, look)
  }
  look(file)
  return faults
}
