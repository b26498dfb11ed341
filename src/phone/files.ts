/** Lets the member choose files from album, camera or folders; an empty list when they choose none. */
export function chooseFiles(accept: string, count = 1): Promise<File[]> {
  return new Promise((resolve) => {
    const field = document.createElement('input')
    field.type = 'file'
    field.accept = accept
    field.multiple = count > 1
    field.onchange = () => resolve([...(field.files ?? [])].slice(0, count))
    field.oncancel = () => resolve([])
    field.click()
  })
}
