/*
 * Lets TypeScript callers use two functions of chromium.mjs with types.
 */
import type { Browser } from 'playwright-core'

export function findChromium(): string | undefined
export function launchChromium(): Promise<Browser>
