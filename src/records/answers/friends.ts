import type { FriendRecord } from '@/records/friend'
export interface FriendsAnswers {
  'ApiFriend/index': { datalist: FriendRecord[] | '' }
  'ApiFriend/search': { datalist: FriendRecord[] | '' }
  'ApiFriend/add': { data?: Partial<FriendRecord> & { remark?: string } }
}
