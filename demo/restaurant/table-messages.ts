import { members } from '../members'
import { hear, push } from '../socket'

/** What happens at a table is told to all others; who sits there too looks at it. */
for (const type of ['restaurant_add_cart', 'restaurant_shop_createorder']) {
  hear(type, (sender, data) => {
    for (const member of members) if (member !== sender) push(member, type, { ...data, mid: sender.id })
  })
}
