/**
 * Lets TypeScript callers ask for one kind of need across the facilities.
 */
type Kind = 'permissions' | 'features' | 'apps' | 'schemes' | 'calls' | 'captures' | 'collects'

export const needs: Record<string, object>
export function allOf(kind: Kind): string[]
export function mergedOf(kind: 'asks' | 'entitlements'): Record<string, string>
