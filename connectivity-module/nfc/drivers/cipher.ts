import { ecb } from "@noble/ciphers/aes.js";

/** The tools' block cipher: a key and a block of 16 bytes each. */
export const bes = {
  /** Encrypts. */
  r0: (key: Uint8Array, block: Uint8Array): Uint8Array =>
    ecb(key, { disablePadding: true }).encrypt(block),
  /** Decrypts. */
  r1: (key: Uint8Array, block: Uint8Array): Uint8Array =>
    ecb(key, { disablePadding: true }).decrypt(block),
};
