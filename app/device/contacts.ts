export interface NewContact {
  name: string;
  surname: string;
  email: string[];
  /** The type is one of the phone's own, such as "mobile" or "work". */
  phone: { type: string; number: string }[];
  /** Base64, without a heading. */
  photo?: string;
}

/** The phone's address book. */
export abstract class Contacts {
  /** Asks the user for the permission where needed, and fails when it is refused. */
  abstract create(contact: NewContact): Promise<void>;
}
