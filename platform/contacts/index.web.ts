import { phone } from "../standIn";
import type { Contacts } from "./contract";

export const contacts: Contacts = { all: () => phone.contacts() };
