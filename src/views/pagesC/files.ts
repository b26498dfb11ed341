/**
 * Maps the path of each page below this folder to a function that imports it when called, leaving
 * out folders that start with "_".
 */
export const files = import.meta.glob(['./**/*.vue', '!./**/_*/**'])
