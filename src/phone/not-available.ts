/** What a facility that this device doesn't have fails with. A member who declines gets no failure. */
export class NotAvailable extends Error {}

/** What a facility fails with that the member has refused for good: only the system's settings allow it again. */
export class Refused extends Error {}
