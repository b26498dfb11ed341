/** How many may come to a table. */
export const partySizes = Array.from({ length: 20 }, (_, place) => `${place + 1}人`)
