import { platform } from './device'
import { NotAvailable } from './not-available'

export interface Contact {
  name: string
  tel: string
}

/** One entry of the phone's address book, nothing when the member picks none. */
export async function pickContact(): Promise<Contact | undefined> {
  if (platform() === 'web') throw new NotAvailable('请在手机App中选择联系人')
  const { Contacts } = await import('@capacitor-community/contacts')
  const { contact } = await Contacts.pickContact({ projection: { name: true, phones: true } })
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
