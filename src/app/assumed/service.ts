/** How customers and staff talk to each other: the chat, and tickets. */

/** POST: who has written to the service, those who wait for an answer first. */
export const conversations = 'ApiAdminKefu/index'

/** GET: the types of ticket that a member can open for an order; POST: opens one, by its `formid`. */
export const newTicket = 'ApiWorkorder/index'
/** POST: the member's tickets; GET: one of them. */
export const ownTickets = 'ApiWorkorder/record'
export const ownTicket = 'ApiWorkorder/detail'
/** POST: what the member says to a step of the staff, and how they liked all of it. */
export const replyToStep = 'ApiWorkorder/reply'
export const rateTicket = 'ApiWorkorder/comment'

/** GET: a ticket as the staff see it, its fields in groups. */
export const ticket = 'ApiAdminWorkorder/formdetail'
/** POST: `st` -1 rejects it, with a `reason`. */
export const ticketState = 'ApiAdminWorkorder/setst'
/** POST: a step of the staff: which one, as `liucheng`, with a remark as `content`. */
export const ticketStep = 'ApiAdminWorkorder/jindu'
/** GET: the categories and that of a ticket; POST: another one. */
export const ticketCategory = 'ApiAdminWorkorder/updatecate'
