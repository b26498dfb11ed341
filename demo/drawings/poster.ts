import { readFile } from 'node:fs/promises'
import { renderSVG } from 'uqr'
import { goodWith } from '../goods/product'

const width = 600

/** "17/3.svg": the poster with which member 3 shares good 17. */
export async function drawPoster(path: string, root: string): Promise<string> {
  const [proid, mid] = path.replace('.svg', '').split('/').map(Number)
  const good = goodWith(proid)
  if (!good) return ''
  const picture = await readFile(`demo/pictures/${good.pic}`, 'utf8')
  const link = `${root}/h5/1.html#/pages/shop/product?scene=id_${good.id}-pid_${mid || 0}`
  const name = good.name.match(/.{1,14}/g)!.slice(0, 2)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 900" font-family="sans-serif">
    <path fill="#fff" d="M0 0h${width}v900H0z"/>
    ${placed(picture, 0, 0, width)}
    ${placed(renderSVG(link), 400, 650, 170)}
    <g font-size="26" fill="#222">${name.map((line, place) => `<text x="30" y="${730 + place * 38}">${line}</text>`)}</g>
    <text x="30" y="680" font-size="40" font-weight="700" fill="#ff683b">￥${good.price.toFixed(2)}</text>
    <text x="30" y="850" font-size="20" fill="#999">小满生活 · 长按识别二维码</text></svg>`
}

/** A drawing inside another one. */
function placed(svg: string, x: number, y: number, size: number): string {
  return svg.replace('<svg', `<svg x="${x}" y="${y}" width="${size}" height="${size}"`)
}
