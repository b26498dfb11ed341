/** How customers and staff talk to each other: the chat, and tickets. */
export const service = {
  /** POST: who has written to the service, those who wait for an answer first. */
  conversations: 'ApiAdminKefu/index',
}
