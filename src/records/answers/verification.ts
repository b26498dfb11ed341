/**
 * Types years with their months; either list may be ''.
 */
export interface VerificationAnswers {
  'ApiAdminHexiao/recordgroup': {
    yearlist?: Year[] | ''
  }
}

interface Year {
  name: string
  monthlist?: { name: string }[] | ''
}
