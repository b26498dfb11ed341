import { readFile } from 'node:fs/promises'
import { basename } from 'node:path'

/** Ways to see a good beside its own picture: what stands around `good`, which is drawn in 800 by 800. */
const scenes: Record<string, (good: string) => string> = {
  close: (good) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 800">
    <path fill="#F4EEE6" d="M0 0h800v800H0z"/>
    <g transform="translate(-330 -250) scale(1.75)">${good}</g></svg>`,
  table: (good) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 800">
    <path fill="#E9EEE9" d="M0 0h800v800H0z"/><path fill="#D9BC98" d="M0 560h800v240H0z"/>
    <path fill="#C9A883" d="M0 560h800v14H0z"/><path fill="#fff" d="M500 90h210v250H500z" opacity=".7"/>
    <path stroke="#E9EEE9" stroke-width="10" d="M605 90v250M500 215h210"/>
    <g transform="translate(30 190) scale(.68)">${good}</g>
    <g transform="translate(430 330) scale(.46)">${good}</g></svg>`,
  wide: (good) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 600">
    <path fill="#EFE7F0" d="M0 0h800v600H0z"/><circle cx="400" cy="300" r="250" fill="#F8F3F8"/>
    <g transform="translate(120 20) scale(.7)">${good}</g></svg>`,
}

export const sceneNames = Object.keys(scenes)

/** The good alone, to be seen over other pictures. */
const alone = (good: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="100 100 600 600">${good}</svg>`

/** "close/mug.svg": the good of that picture in this scene, or "alone"; "" when there is none. */
export async function drawScene(path: string): Promise<string> {
  const [scene, file = ''] = path.split('/')
  const picture = await readFile(`demo/pictures/${basename(file)}`, 'utf8').catch(() => '')
  // Every good is drawn over a ground and a circle.
  const good = /<circle cx="400" cy="400" r="330"[^>]*>([\s\S]*)<\/svg>/.exec(picture)?.[1]
  const draw = scene === 'alone' ? alone : scenes[scene]
  return good && draw ? draw(good) : ''
}
