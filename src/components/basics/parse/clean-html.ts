import DOMPurify from 'dompurify'

/** Web addresses, page paths and the app's own links such as "copy::"; never "javascript:" and the like. */
const allowedLinks = /^(?:(?:https?|tel|mailto):|[a-z]+::|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i

/** Small pictures within a line say how large they are. */
const ownSize = /(^|[^-])width\s*:\s*[\d.]+(px|r?em|pt)/i

/** The pictures of a long text come as the reader comes near, and have their place until then. */
DOMPurify.addHook('afterSanitizeAttributes', (node) => {
  if (node.nodeName !== 'IMG') return
  node.setAttribute('loading', 'lazy')
  const isSized = node.hasAttribute('width') || ownSize.test(node.getAttribute('style') ?? '')
  if (!isSized) node.classList.add('coming')
})

/** HTML from outside without anything that could act on the app. */
export function cleanHtml(html: string): string {
  return DOMPurify.sanitize(html, {
    ALLOWED_URI_REGEXP: allowedLinks,
    FORBID_TAGS: ['style', 'form', 'input', 'button', 'select', 'textarea'],
  })
}
