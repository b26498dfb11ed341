/** What the staff ask about members, and what they receive into their stock. */

/** POST: the goods that a member, told by `id`, has looked at; GET: how they have introduced themselves. */
export const memberVisits = 'ApiAdminMember/history'
export const memberStory = 'ApiAdminMember/richinfo'
/** GET: what a new member begins with; POST: adds one. */
export const addMember = 'ApiAdminMember/addmember'
/** POST: from now on the app is used as the member with this `id` and `tel`. */
export const loginAsMember = 'ApiAdminMember/login'
/** POST: `num` coupons of one kind, the `couponid`, to the member `mid`, or to all. */
export const sendCoupon = 'ApiAdminMember/sendcoupon'
/** POST: the goods in `prodata` have come into the store. */
export const stockEntry = 'ApiAdminProduct/shopstock'
