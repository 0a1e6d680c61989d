import { inject } from '@angular/core';
import { Contacts, type NewContact } from '../contacts';
import { DeviceError } from '../device-error';
import { SteerableDevice } from './steerable-device';

export class BrowserContacts extends Contacts {
  private readonly device = inject(SteerableDevice);

  async create({ name, surname }: NewContact): Promise<void> {
    if (this.device.now.permissions.contacts === 'refused')
      throw new DeviceError('FAILED', 'The user refuses access to the contacts');
    this.device.open('contacts', `${name} ${surname}`, () => {
      throw new DeviceError('UNAVAILABLE', 'A browser has no contacts');
    });
  }
}
