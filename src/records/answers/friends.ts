/*
 * Types the list and the search of friends with one row type, and a partial record for adding one.
 */
import type { FriendRecord } from '@/records/friend'

export interface FriendsAnswers {
  'ApiFriend/add': { data?: Partial<FriendRecord> & { remark?: string } }
  'ApiFriend/index': { datalist: FriendRecord[] | '' }
  'ApiFriend/search': { datalist: FriendRecord[] | '' }
}
