/** One of the flash sales is priced in dollars too. */
export const goodInDollars = 40
export const dollarRate = 7.1
