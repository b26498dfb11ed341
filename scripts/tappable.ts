import type { CompilerOptions } from 'vue/compiler-sfc'

type NodeTransform = NonNullable<CompilerOptions['nodeTransforms']>[number]
type Element = Extract<Parameters<NodeTransform>[0], { tagType: unknown }>

// The compiler's own numbers.
const element = 1
const text = 2
const attribute = 6
const directive = 7
const plain = 0

const natives = ['button', 'input', 'textarea', 'label', 'video']
const small = ['img', 'span', 'i', 'b', 'small']

/**
 * Gives what listens for a tap and is no button its role, so that screen readers and keyboards find it: a small
 * thing is a button, a block with more in it a link. An element with a role of its own keeps it.
 */
export const tappable: NodeTransform = (node) => {
  if (node.type !== element || node.tagType !== plain || natives.includes(node.tag)) return
  const has = (name: string) => node.props.some((prop) => prop.name === name)
  if (has('role') || has('href') || has('html') || !node.props.some(hearsTap)) return
  set(node, 'role', small.includes(node.tag) ? 'button' : 'link')
  set(node, 'tabindex', '0')
  const words = node.props.find((prop) => prop.type === attribute && prop.name === 'alt')
  if (words?.type === attribute && !words.value?.content) {
    node.props.splice(node.props.indexOf(words), 1)
    set(node, 'alt', '图片')
  }
}

function hearsTap(prop: Element['props'][number]): boolean {
  if (prop.type !== directive || prop.name !== 'on' || !prop.exp) return false
  const isTap = !!prop.arg && 'content' in prop.arg && prop.arg.content === 'click'
  return isTap && !prop.modifiers.some(({ content }) => content === 'capture')
}

function set({ props, loc }: Element, name: string, content: string) {
  props.push({ type: attribute, name, nameLoc: loc, value: { type: text, content, loc }, loc })
}
