import { platform } from './device'
import { NotAvailable, Refused } from './not-available'
import { untilBack } from './until-back'

export interface Contact {
  name: string
  tel: string
}

/** One entry of the phone's address book, nothing when the member picks none or keeps it closed this time. */
export async function pickContact(): Promise<Contact | undefined> {
  if (platform() === 'web') throw new NotAvailable('请在手机App中选择联系人')
  const { Contacts } = await import('@capacitor-community/contacts')
  const picked = Contacts.pickContact({ projection: { name: true, phones: true } }).then(
    ({ contact }) => contact,
    async () => {
      if ((await Contacts.checkPermissions()).contacts === 'denied') throw new Refused()
      return undefined
    },
  )
  // Who leaves the address book again is told of by no phone.
  const contact = await untilBack(picked, undefined)
  if (!contact) return undefined
  return { name: contact.name?.display ?? '', tel: contact.phones?.[0]?.number ?? '' }
}

/** Puts somebody into the phone's address book; fails when the phone doesn't take them. */
export async function addContact({ name, tel }: Contact, note: string): Promise<void> {
  if (platform() === 'web') throw new NotAvailable('请在手机App中添加联系人')
  const { Contacts, PhoneType } = await import('@capacitor-community/contacts')
  await Contacts.createContact({
    contact: { name: { given: name }, note, phones: [{ type: PhoneType.Mobile, number: tel }] },
  })
}
