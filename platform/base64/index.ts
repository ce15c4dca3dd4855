/** Standard base64. Long contents are converted in chunks, as a call takes only so many arguments. */
export function toBase64(bytes: Uint8Array): string {
  let text = "";
  for (let at = 0; at < bytes.length; at += 8192) {
    const piece = bytes.subarray(at, at + 8192);
    // On phones spread arguments are ten times slower.
    text += Reflect.apply(String.fromCharCode, null, piece);
  }
  return btoa(text);
}

/** The number of bytes that a base64 text stands for. */
export const decodedSize = (text: string): number =>
  Math.floor((text.replace(/=+$/, "").length * 3) / 4);

/** Throws for anything that is not base64. */
export function fromBase64(text: string): Uint8Array<ArrayBuffer> {
  const characters = atob(text);
  const bytes = new Uint8Array(characters.length);
  for (let at = 0; at < characters.length; at++) bytes[at] = characters.charCodeAt(at);
  return bytes;
}
