import { Contact as PhoneContact, ContactField } from "expo-contacts";

import type { Contacts } from "./contract";

export const contacts: Contacts = {
  async all() {
    const found = await PhoneContact.getAllDetails([
      ContactField.FULL_NAME,
      ContactField.GIVEN_NAME,
      ContactField.FAMILY_NAME,
      ContactField.PHONES,
    ]);
    return found.map(({ fullName, givenName, familyName, phones }) => ({
      displayName: fullName ?? "",
      givenName: givenName ?? "",
      familyName: familyName ?? "",
      phoneNumbers: phones.flatMap(({ number }) => number ?? []),
    }));
  },
};
