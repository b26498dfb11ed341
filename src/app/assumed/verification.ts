/** What the staff have verified, and the store centre. */
export const verification = {
  /** POST: what the staff member has verified, all of it, of a customer or of a `month` in a `year`. */
  verifications: 'ApiAdminHexiao/record',
  /** GET: the years and months in which there is something. */
  verificationYears: 'ApiAdminHexiao/recordgroup',
}
