/*
 * Draws the icons and launch pictures of one system from a single SVG. A headless browser serves
 * as the canvas: for each entry of the table one page is resized, filled with the ground and the
 * centred sign, and shot as a PNG. The paths are relative to the working directory and no folder
 * is created here, so the system's project has to exist already.
 */
import { readFileSync, writeFileSync } from 'node:fs'
import { launchChromium } from '../chromium.mjs'

/** Where each picture goes, its size, and how much of it the sign takes. */
const pictures = {
  android: [
    ...[
      ['mdpi', 1],
      ['hdpi', 1.5],
      ['xhdpi', 2],
      ['xxhdpi', 3],
      ['xxxhdpi', 4],
    ].flatMap(([name, scale]) => [
      { file: `mipmap-${name}/ic_launcher`, size: [48 * scale], sign: 0.8, round: 0.2 },
      { file: `mipmap-${name}/ic_launcher_round`, size: [48 * scale], sign: 0.7, round: 0.5 },
      // The system cuts a shape of its own out of the middle.
      { file: `mipmap-${name}/ic_launcher_foreground`, size: [108 * scale], sign: 0.5, clear: true },
      { file: `drawable-port-${name}/splash`, size: [320 * scale, 480 * scale], sign: 0.36 },
      { file: `drawable-land-${name}/splash`, size: [480 * scale, 320 * scale], sign: 0.36 },
    ]),
    { file: 'drawable/splash', size: [480, 320], sign: 0.36 },
  ].map((picture) => ({ ...picture, file: `android/app/src/main/res/${picture.file}.png` })),
  ios: [
    { file: 'AppIcon.appiconset/AppIcon-512@2x', size: [1024], sign: 0.8 },
    ...['', '-1', '-2'].map((copy) => ({
      file: `Splash.imageset/splash-2732x2732${copy}`,
      size: [2732],
      sign: 0.14,
    })),
  ].map((picture) => ({ ...picture, file: `ios/App/App/Assets.xcassets/${picture.file}.png` })),
}

/** Draws icon and launch picture in every size out of the one sign. */
export async function drawIcons(system, { icon, ground }) {
  const sign = `data:image/svg+xml;base64,${readFileSync(icon).toString('base64')}`
  const browser = await launchChromium()
  const sheet = await browser.newPage()
  // A size with one number is a square. `part` and `round` are shares of the shorter side.
  for (const {
    file,
    size: [width, height = width],
    sign: part,
    round = 0,
    clear,
  } of pictures[system]) {
    await sheet.setViewportSize({ width, height })
    // A splash of 320 by 480 counts as 320, so with 0.36 its sign is 115.2 pixels wide and fits
    // either way up.
    const side = Math.min(width, height)
    await sheet.setContent(`<body style="display: grid; place-items: center; margin: 0; height: 100vh;
      background: ${clear ? 'none' : ground}; border-radius: ${round * side}px">
      <img src="${sign}" width="${part * side}">`)
    // Without this wait the shot could be taken before the sign is decoded.
    await sheet.waitForFunction(() => document.images[0].complete)
    // The browser's white backing is left out only where `clear` is set or `round` is above 0.
    writeFileSync(file, await sheet.screenshot({ omitBackground: !!(clear || round) }))
  }
  await browser.close()
}
