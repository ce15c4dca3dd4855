export interface Contact {
  displayName: string;
  givenName: string;
  familyName: string;
  /** As written in the address book, in the same order. */
  phoneNumbers: string[];
}

export interface Contacts {
  /** The whole address book. Needs the permission. */
  all(): Promise<Contact[]>;
}
