/** How customers and staff talk to each other: the chat, and tickets. */
export const service = {
  /** POST: who has written to the service, those who wait for an answer first. */
  conversations: 'ApiAdminKefu/index',

  /** GET: the types of ticket that a member can open for an order; POST: opens one, by its `formid`. */
  newTicket: 'ApiWorkorder/index',
  /** POST: the member's tickets; GET: one of them. */
  ownTickets: 'ApiWorkorder/record',
  ownTicket: 'ApiWorkorder/detail',
  /** POST: what the member says to a step of the staff, and how they liked all of it. */
  replyToStep: 'ApiWorkorder/reply',
  rateTicket: 'ApiWorkorder/comment',

  /** GET: a ticket as the staff see it, its fields in groups. */
  ticket: 'ApiAdminWorkorder/formdetail',
  /** POST: `st` -1 rejects it, with a `reason`. */
  ticketState: 'ApiAdminWorkorder/setst',
  /** POST: a step of the staff: which one, as `liucheng`, with a remark as `content`. */
  ticketStep: 'ApiAdminWorkorder/jindu',
  /** GET: the categories and that of a ticket; POST: another one. */
  ticketCategory: 'ApiAdminWorkorder/updatecate',
}
