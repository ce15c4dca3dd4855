/** The computer that runs the stand-ins, including the name that an emulator has for it. */
const thisComputer = String.raw`(?:127\.0\.0\.1|localhost|10\.0\.2\.2)(?:[:/?#",]|$)`;
const plain = String.raw`http:(?=//(?!${thisComputer})`;

const plainAddress = new RegExp(`^${plain})`, "i");
// One text may contain several, separated by commas.
const plainPicture = new RegExp(
  String.raw`([",])${plain}[^",\s]+\.(?:gif|jpe?g|png|webp)[",?])`,
  "gi",
);

/** Old records contain http addresses of pages and documents, which phones refuse to load. */
export const encrypted = (address: string): string => address.replace(plainAddress, "https:");

/** The same for the pictures in a server's JSON: many pages show them. */
export const withEncryptedPictures = (json: string): string =>
  json.replace(plainPicture, "$1https:");
