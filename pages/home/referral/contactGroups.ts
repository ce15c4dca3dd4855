import type { ReferralContact } from "#/foundation/navigation/params/home";

export type ContactLine =
  | { kind: "header"; label: string }
  | { kind: "contact"; key: string; contact: ReferralContact };

/** Some characters are read in another way in family names. */
const chinese = { nonZh: "consecutive", surname: "head" } as const;

/** "A" to "Z", or "#" for names that begin with anything else. */
function labelFor(first = ""): string {
  // `first` is one small letter for a Chinese name, else the whole word. A single capital is a sign, not a name.
  const letter = first.length > 1 ? first.charAt(0).toLowerCase() : first;
  return /^[a-z]$/.test(letter) ? letter.toUpperCase() : "#";
}

/** The address book in alphabetical order, below letters. Chinese names are sorted by how they are read. */
export async function contactLines(contacts: readonly ReferralContact[]): Promise<ContactLine[]> {
  // Loaded only here, because its dictionary is large.
  const { pinyin } = await import("pinyin-pro");
  const { compare } = new Intl.Collator();
  const sorted = contacts
    .map((contact, at) => ({
      contact,
      key: String(at),
      label: labelFor(
        pinyin(contact.displayName, { ...chinese, pattern: "first", type: "array" })[0],
      ),
      reading: pinyin(contact.displayName, { ...chinese, toneType: "none" }),
    }))
    .sort((a, b) => compare(a.reading, b.reading));
  return "ABCDEFGHIJKLMNOPQRSTUVWXYZ#".split("").flatMap((label) => {
    const group = sorted.filter((entry) => entry.label === label);
    if (group.length === 0) return [];
    return [
      { kind: "header", label } as const,
      ...group.map(({ key, contact }) => ({ kind: "contact", key, contact }) as const),
    ];
  });
}

/** The contacts whose name or number holds the text. Without a text all lines stay. */
export function searched(lines: readonly ContactLine[], text: string): readonly ContactLine[] {
  if (!text) return lines;
  const wanted = text.toUpperCase();
  return lines.filter(
    (line) =>
      line.kind === "contact" &&
      (line.contact.displayName.toUpperCase().includes(wanted) ||
        line.contact.cellphone.includes(text)),
  );
}
