/** The home page comes with the app. */
export const files = import.meta.glob(['./**/*.vue', '!./**/_*/**', '!./index/index.vue'])
