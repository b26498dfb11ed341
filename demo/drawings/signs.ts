/** White lines on 24 by 24 points, by what they stand for. */
const lines: Record<string, string> = {
  list: 'M7 4h10v16l-2.5-1.5L12 20l-2.5-1.5L7 20zM10 8h4M10 12h4',
  bolt: 'M13 4L7 13h4l-1 7 7-10h-4z',
  scissors: 'M5 7a2 2 0 1 0 4 0 2 2 0 1 0-4 0M5 17a2 2 0 1 0 4 0 2 2 0 1 0-4 0M8.7 8.3L19 18M8.7 15.7L19 6',
  people:
    'M6 9a3 3 0 1 0 6 0 3 3 0 1 0-6 0M4 19c0-3 2-5 5-5s5 2 5 5M15 6.5a3 3 0 0 1 0 5M17 14.5c2 .7 3 2.3 3 4.5',
  person: 'M8.5 8a3.5 3.5 0 1 0 7 0 3.5 3.5 0 1 0-7 0M5 20c0-4 3-6 7-6s7 2 7 6',
  wheel: 'M4 12a8 8 0 1 0 16 0 8 8 0 1 0-16 0M12 4v16M4 12h16M6.3 6.3l11.4 11.4M17.7 6.3L6.3 17.7',
  cart: 'M4 5h2l2 10h9l2-7H7M9 19h.01M16 19h.01',
  clipboard: 'M8 6H6v14h12V6h-2M9 4h6v4H9zM9 12h6M9 16h4',
  clock: 'M4 12a8 8 0 1 0 16 0 8 8 0 1 0-16 0M12 8v4l3 2',
  heart: 'M12 19C7 15.5 5 13 5 10a3.5 3.5 0 0 1 7-1 3.5 3.5 0 0 1 7 1c0 3-2 5.5-7 9z',
  wallet: 'M5 7h13v12H5zM5 7l10-3v3M18 11h-4a2 2 0 0 0 0 4h4',
  out: 'M12 15V5M8 9l4-4 4 4M5 15v4h14v-4',
  swap: 'M5 9h13l-3-3M19 15H6l3 3',
  gift: 'M5 9h14v4H5zM6 13v7h12v-7M12 9v11M12 9c-4 0-5-4-2.5-4S12 9 12 9s0-4 2.5-4S16 9 12 9',
  card: 'M4 6h16v12H4zM4 10h16M7 15h3',
  packet: 'M6 4h12v16H6zM6 8c3 4 9 4 12 0M12 11v3',
  back: 'M8 6L4 10l4 4M4 10h10a4.5 4.5 0 0 1 0 9h-4',
  coin: 'M4 12a8 8 0 1 0 16 0 8 8 0 1 0-16 0M9 8l3 4 3-4M12 12v5M9.5 13.5h5',
  coins: 'M5 7c0-4 14-4 14 0s-14 4-14 0M5 7v10c0 4 14 4 14 0V7M5 12c0 4 14 4 14 0',
  star: 'M12 4l2.5 5 5.5.8-4 3.9.9 5.5L12 16.6l-4.9 2.6.9-5.5-4-3.9L9.5 9z',
  chart: 'M5 5v14h14M8 15l3-4 3 2 4-6',
  leaf: 'M5 19C5 9 11 5 19 5c0 9-4 14-11 12M5 19l7-7',
  calendar: 'M5 6h14v14H5zM5 10h14M9 4v4M15 4v4M9 15l2 2 4-4',
  pen: 'M5 19l1-4L16 5l3 3L9 18zM14 7l3 3',
  ticket: 'M4 7h16v3a2 2 0 0 0 0 4v3H4v-3a2 2 0 0 0 0-4zM14 7v10',
  ballot: 'M5 12h14v8H5zM8 12V4h8v8M10 8l1.5 1.5L14 7',
  house: 'M4 11l8-7 8 7M6 10v10h12V10M10 20v-6h4v6',
  pin: 'M12 20c-4-4.5-6-7.5-6-10a6 6 0 0 1 12 0c0 2.5-2 5.5-6 10zM10 10a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
  box: 'M12 4l8 4v8l-8 4-8-4V8zM4 8l8 4 8-4M12 12v8',
  bike: 'M3 16a3 3 0 1 0 6 0 3 3 0 1 0-6 0M15 16a3 3 0 1 0 6 0 3 3 0 1 0-6 0M6 16l3-6h6l3 6M9 10L8 7H6M12 16l3-6 1-3h2',
  bowl: 'M4 12h16c0 4-3 7-8 7s-8-3-8-7zM10 4c-1 1.5 1 2.5 0 4M14 4c-1 1.5 1 2.5 0 4',
  bottle: 'M10 4h4v4l2 3v9H8v-9l2-3zM8 14h8',
  scan: 'M4 8V4h4M16 4h4v4M20 16v4h-4M8 20H4v-4M7 12h10',
  code: 'M5 5h5v5H5zM14 5h5v5h-5zM5 14h5v5H5zM14 14h2v2M19 14v5h-5',
  store: 'M5 11v9h14v-9M6 4h12l2 6c-1 2-4 2-5 0-1 2-5 2-6 0-1 2-4 2-5 0zM10 20v-5h4v5',
  loop: 'M18 8a7 7 0 0 0-12.5 2M6 16a7 7 0 0 0 12.5-2M18 4v4h-4M6 20v-4h4',
  car: 'M4 17v-5l2-5h12l2 5v5zM4 12h16M7 17v2M17 17v2M7.5 14.5h.01M16.5 14.5h.01',
  fish: 'M4 12c4-6 10-6 14 0-4 6-10 6-14 0zM18 12l3-3v6zM8 11h.01',
  bed: 'M4 6v13M4 16h16M20 19v-4a3 3 0 0 0-3-3h-7v4M7 11.5h.01',
  tent: 'M12 5L4 19h16zM12 11l-3 8M12 11l3 8',
  book: 'M12 7c-2-2-5-2-8-1v13c3-1 6-1 8 1 2-2 5-2 8-1V6c-3-1-6-1-8 1zM12 7v13',
  cap: 'M3 10l9-4 9 4-9 4zM7 12v4c3 2 7 2 10 0v-4',
  medal: 'M7 9a5 5 0 1 0 10 0 5 5 0 1 0-10 0M9 13.5L7.5 20l4.5-2 4.5 2-1.5-6.5',
  search: 'M4.5 10.5a6 6 0 1 0 12 0 6 6 0 1 0-12 0M15 15l5 5',
  door: 'M6 20V4h11v16M4 20h16M13 12h.01',
  film: 'M4 6h16v12H4zM10 9v6l5-3z',
  eye: 'M4 12c4-6 12-6 16 0-4 6-12 6-16 0zM10 12a2 2 0 1 0 4 0 2 2 0 1 0-4 0',
  folder: 'M4 6h6l2 2h8v11H4z',
  chat: 'M5 5h14v10h-8l-4 4v-4H5zM9 10h6',
  help: 'M4 12a8 8 0 1 0 16 0 8 8 0 1 0-16 0M10 10c0-3 4-3 4 0 0 1.5-2 1.5-2 3M12 16h.01',
  badge: 'M4 6h16v12H4zM7 10.5a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0M6.5 15c.5-2 3.5-2 4 0M14 10h3M14 14h3',
  pulse: 'M4 12h4l2-5 4 10 2-5h4',
  scales: 'M12 4v16M8 20h8M5 7h14M6 7l-3 7h6zM18 7l-3 7h6z',
  phone: 'M8 4h8v16H8zM11 17h2',
  drop: 'M12 4c4 5 5 7 5 9.5a5 5 0 0 1-10 0c0-2.5 1-4.5 5-9.5z',
  grid: 'M5 5h5v5H5zM14 5h5v5h-5zM5 14h5v5H5zM14 14h5v5h-5z',
}

/** A round sign in a colour: "210/list.svg". */
export function drawSign(path: string): string {
  // "210/list.svg" gives the hue "210" and the name "list". Both stay texts here: the hue becomes
  // a number where the colour is made, and the name is looked up in the table above. A path
  // without a slash leaves the name undefined, which finds no lines and is handled like an unknown
  // name.
  const [hue, name] = path.replace('.svg', '').split('/')
  // Both ends of the gradient share hue and saturation and differ only in lightness, so one number
  // is enough to colour a whole sign: hue 210 gives hsl(210 55% 66%) and hsl(210 55% 50%). A hue
  // that isn't a number falls back to 0, which is red, so the colour is valid in that case too.
  const colour = (light: number) => `hsl(${Number(hue) || 0} 55% ${light}%)`
  // The circle fills the 48 by 48 box, and the gradient runs from the lighter top left to the
  // darker bottom right. Lines drawn on 24 points grow by 1.25 to 30 and move by 9, so they span 9
  // to 39 and sit in the middle; their stroke of 2 becomes 2.5. No fill keeps closed shapes as
  // outlines, and round caps turn strokes as short as "h.01" into dots. An unknown name gives an
  // empty path, so the plain circle remains. Every sign uses the id "g", which works while each is
  // a document of its own.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
<linearGradient id="g" x2="1" y2="1"><stop stop-color="${colour(66)}"/><stop offset="1" stop-color="${colour(50)}"/></linearGradient>
<circle cx="24" cy="24" r="24" fill="url(#g)"/>
<path transform="translate(9 9) scale(1.25)" d="${lines[name] ?? ''}" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`
}
