/*
 * Types the settings that getpwd answers, which can be missing altogether.
 */
import type { LoginSettings } from '@/records/account'

export interface LoginAnswers {
  'ApiIndex/getpwd': {
    loginset_data?: LoginSettings
  }
}
