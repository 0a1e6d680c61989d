import type { PhoneType } from '@capacitor-community/contacts';
import { Contacts, type NewContact } from '../contacts';
import { calling } from './plugin';

export class NativeContacts extends Contacts {
  protected readonly plugin = () => import('@capacitor-community/contacts');

  async create({ name, surname, email, phone, photo }: NewContact): Promise<void> {
    const { Contacts, EmailType } = await this.plugin();
    await calling(
      Contacts.createContact({
        contact: {
          name: { given: name, family: surname },
          emails: email.map((address) => ({ type: EmailType.Home, address })),
          phones: phone.map(({ type, number }) => ({ type: type as PhoneType, number })),
          image: photo ? { base64String: photo } : null,
        },
      }),
    );
  }
}
