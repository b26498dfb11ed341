import DOMPurify from 'dompurify'

/** Web addresses, page paths and the app's own links such as "copy::"; never "javascript:" and the like. */
const allowedLinks = /^(?:(?:https?|tel|mailto):|[a-z]+::|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i

// The pictures of a long text come as the reader comes near.
DOMPurify.addHook('afterSanitizeAttributes', (node) => {
  if (node.nodeName === 'IMG') node.setAttribute('loading', 'lazy')
})

/** HTML from outside without anything that could act on the app. */
export function cleanHtml(html: string): string {
  return DOMPurify.sanitize(html, {
    ALLOWED_URI_REGEXP: allowedLinks,
    FORBID_TAGS: ['style', 'form', 'input', 'button', 'select', 'textarea'],
  })
}
