export interface Contact {
  displayName: string;
  givenName: string;
  familyName: string;
  /** As written in the address book, in its order. */
  phoneNumbers: string[];
}

export interface Contacts {
  /** The whole address book. It needs the permission. */
  all(): Promise<Contact[]>;
}
