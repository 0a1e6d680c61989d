import { inject, Injectable } from '@angular/core';
import { Contacts, Sharing } from '../device';
import type { NewContact } from '../device';

/** Saves people among the phone's contacts, and shares their data. */
@Injectable({ providedIn: 'root' })
export class ContactsService {
  private readonly contacts = inject(Contacts);
  private readonly sharing = inject(Sharing);

  /** Gives the app that got the contact, or true where the phone doesn't tell; false when nothing was shared. */
  async shareContact(message: string, subject: string): Promise<string | boolean> {
    try {
      return (await this.sharing.share(message, subject)) || true;
    } catch {
      return false;
    }
  }

  isCompatible(): boolean {
    return true;
  }

  /** Fails when the user refuses the access to the contacts. */
  createContact(data: NewContact): Promise<void> {
    return this.contacts.create(data);
  }

  async shareContactFromWeb(text: string): Promise<void> {
    if (!navigator.share) throw new Error('Navigator.share(...) function not available');
    await navigator.share({ text });
  }
}
