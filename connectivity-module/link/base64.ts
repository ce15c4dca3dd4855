// The Bluetooth library speaks base64, and every advertisement nearby passes here: tables are much faster
// than the engines' own text functions, which Hermes lacks for bytes.
const alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
const sixBits = new Uint8Array(128);
for (let value = 0; value < 64; value++) sixBits[alphabet.charCodeAt(value)] = value;

/** Expects well-formed text, as the library hands it over. */
export function fromBase64(text: string): Uint8Array {
  let length = text.length;
  while (length > 0 && text.charCodeAt(length - 1) === 61) length--;
  const bytes = new Uint8Array((length * 3) >> 2);
  let bits = 0;
  let held = 0;
  let at = 0;
  for (let index = 0; index < length; index++) {
    held = (held << 6) | sixBits[text.charCodeAt(index) & 127]!;
    bits += 6;
    if (bits >= 8) {
      bits -= 8;
      bytes[at++] = held >> bits;
    }
  }
  return bytes;
}

export function toBase64(bytes: Uint8Array): string {
  let text = "";
  for (let at = 0; at < bytes.length; at += 3) {
    const three = (bytes[at]! << 16) | ((bytes[at + 1] ?? 0) << 8) | (bytes[at + 2] ?? 0);
    text += alphabet[three >> 18]! + alphabet[(three >> 12) & 63]!;
    text += at + 1 < bytes.length ? alphabet[(three >> 6) & 63]! : "=";
    text += at + 2 < bytes.length ? alphabet[three & 63]! : "=";
  }
  return text;
}
