// Runs on older phones before the app, after the newer functions of the language.
if (window.AbortController) takeOldStyles()
else tellToUpdate()

function tellToUpdate() {
  document.getElementById('launch').innerHTML =
    '<p style="padding: 32px; font: 16px/1.8 sans-serif; letter-spacing: 0; color: #222">手机上显示网页的组件太旧，打不开本应用。<br>请在应用商店更新“Android System WebView”和浏览器，或者更新手机系统，然后重新打开。</p>'
  window.stop()
}

// Who waits until something stands still waits as long as the slowest takes.
if (!Element.prototype.getAnimations)
  Element.prototype.getAnimations = () => [{ finished: new Promise((end) => setTimeout(end, 4500)) }]

if (!window.reportError)
  window.reportError = (error) =>
    setTimeout(() => {
      throw error
    })

// What scripts look for is told in the words of older phones, as it is in their style sheets.
if (!CSS.supports('selector(:is(a))')) {
  for (const { prototype } of [Element, Document, DocumentFragment]) {
    for (const name of ['closest', 'matches', 'querySelector', 'querySelectorAll']) {
      const find = prototype[name]
      if (!find) continue
      prototype[name] = function (selector) {
        const old = selector.replace(/:(is|where)\(/g, ':-webkit-any(')
        return find.call(this, old.replace(/:not\(([^()]*,[^()]*)\)/g, ':not(:-webkit-any($1))'))
      }
    }
  }
}

/** Each style sheet has one beside it for these phones. */
function takeOldStyles() {
  const { get, set } = Object.getOwnPropertyDescriptor(HTMLLinkElement.prototype, 'href')
  Object.defineProperty(HTMLLinkElement.prototype, 'href', {
    // Who looks whether a sheet is there already finds it under the name that it was asked for by.
    get() {
      return get.call(this).replace('.old.css', '.css')
    },
    set(address) {
      set.call(this, address.replace(/\.css$/, '.old.css'))
    },
  })
  for (const sheet of document.querySelectorAll('link[rel=stylesheet]'))
    sheet.href = sheet.getAttribute('href')
}
