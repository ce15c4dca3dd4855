/** The computer that the stand-ins run on, also as an emulator knows it. */
const thisComputer = String.raw`(?:127\.0\.0\.1|localhost|10\.0\.2\.2)(?:[:/?#]|$)`;
const plain = new RegExp(`^http:(?=//(?!${thisComputer}))`, "i");

/** Old records name pages and documents by addresses without encryption, under which a phone loads nothing. */
export const encrypted = (address: string): string => address.replace(plain, "https:");
