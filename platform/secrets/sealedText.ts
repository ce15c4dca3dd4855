import { fromBase64, toBase64 } from "../base64";
import { random } from "../random";
import { SealBrokenError, type Secrets } from "./contract";

type Bytes = Uint8Array<ArrayBuffer>;

/** The platform's AES-GCM, with a key that survives a restart of the app. */
interface Cipher<Key> {
  readOrMakeKey(): Promise<Key>;
  encrypt(key: Key, iv: Bytes, text: Bytes): Promise<Uint8Array>;
  decrypt(key: Key, iv: Bytes, encrypted: Bytes): Promise<Uint8Array>;
}

/** AES-GCM must never use the same initialisation vector twice with one key, so each text gets a random one. */
const ivLength = 12;

/** An encrypted text is the base64 of the initialisation vector followed by the ciphertext. */
export function secretsWith<Key>(cipher: Cipher<Key>): Secrets {
  let key: Promise<Key> | undefined;

  function sealKey(): Promise<Key> {
    key ??= cipher.readOrMakeKey().catch((error: unknown) => {
      // Try again at the next call: the key store may answer by then.
      key = undefined;
      throw error;
    });
    return key;
  }

  return {
    async seal(text) {
      const iv = new Uint8Array(random.bytes(ivLength));
      const encrypted = await cipher.encrypt(await sealKey(), iv, new TextEncoder().encode(text));
      const bytes = new Uint8Array(ivLength + encrypted.length);
      bytes.set(iv);
      bytes.set(encrypted, ivLength);
      return toBase64(bytes);
    },
    async open(sealed) {
      const usedKey = await sealKey();
      try {
        const bytes = fromBase64(sealed);
        const text = await cipher.decrypt(usedKey, bytes.slice(0, ivLength), bytes.slice(ivLength));
        return new TextDecoder().decode(text);
      } catch (cause) {
        throw new SealBrokenError("The text was not sealed here", { cause });
      }
    },
  };
}
