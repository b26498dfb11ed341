import type { Component } from 'vue'

/** The blocks that don't come with the app, fetched when a page has them. */
export const others = import.meta.glob<{ default: Component }>([
  '../dp-*.vue',
  '../dp-*/dp-*.vue',
  '!../dp-{banner,business,coupon,hotspot,menu,notice,picture,product,search,seckill,text,title}.vue',
])
