/** The computer that the stand-ins run on, also as an emulator knows it. */
const thisComputer = String.raw`(?:127\.0\.0\.1|localhost|10\.0\.2\.2)(?:[:/?#",]|$)`;
const plain = String.raw`http:(?=//(?!${thisComputer})`;

const plainAddress = new RegExp(`^${plain})`, "i");
// Several may stand in one text, with commas between them.
const plainPicture = new RegExp(
  String.raw`([",])${plain}[^",\s]+\.(?:gif|jpe?g|png|webp)[",?])`,
  "gi",
);

/** Old records name pages and documents by addresses without encryption, under which a phone loads nothing. */
export const encrypted = (address: string): string => address.replace(plainAddress, "https:");

/** The same for the pictures that a server's JSON names: many pages draw them. */
export const withEncryptedPictures = (json: string): string =>
  json.replace(plainPicture, "$1https:");
