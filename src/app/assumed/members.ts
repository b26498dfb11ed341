/** What the staff ask about members, and what they receive into their stock. */
export const members = {
  /** POST: the goods that a member, told by `id`, has looked at; GET: how they have introduced themselves. */
  memberVisits: 'ApiAdminMember/history',
  memberStory: 'ApiAdminMember/richinfo',
  /** GET: what a new member begins with; POST: adds one. */
  addMember: 'ApiAdminMember/addmember',
  /** POST: from now on the app is used as the member with this `id` and `tel`. */
  loginAsMember: 'ApiAdminMember/login',
  /** POST: `num` coupons of one kind, the `couponid`, to the member `mid`, or to all. */
  sendCoupon: 'ApiAdminMember/sendcoupon',
  /** POST: the goods in `prodata` have come into the store. */
  stockEntry: 'ApiAdminProduct/shopstock',
}
