/** What a facility that this device doesn't have fails with. A member who declines gets no failure. */
export class NotAvailable extends Error {}
