import { fromBase64, toBase64 } from "../base64";

/** AES-GCM must never see the same starting value twice under one key, so each text gets a random one. */
export const ivLength = 12;

/** A sealed text is the base64 of the starting value and what follows it. */
export function joinSealed(iv: Uint8Array, encrypted: Uint8Array): string {
  const bytes = new Uint8Array(iv.length + encrypted.length);
  bytes.set(iv);
  bytes.set(encrypted, iv.length);
  return toBase64(bytes);
}

export function splitSealed(sealed: string): {
  iv: Uint8Array<ArrayBuffer>;
  encrypted: Uint8Array<ArrayBuffer>;
} {
  const bytes = fromBase64(sealed);
  return { iv: bytes.slice(0, ivLength), encrypted: bytes.slice(ivLength) };
}
