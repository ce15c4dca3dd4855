import { fromBase64, toBase64 } from "../base64";
import { random } from "../random";
import { SealBrokenError, type Secrets } from "./contract";

type Bytes = Uint8Array<ArrayBuffer>;

/** AES-GCM as the platform has it, with a key that outlives the app's runs. */
interface Cipher<Key> {
  readOrMakeKey(): Promise<Key>;
  encrypt(key: Key, iv: Bytes, text: Bytes): Promise<Uint8Array>;
  decrypt(key: Key, iv: Bytes, encrypted: Bytes): Promise<Uint8Array>;
}

/** AES-GCM must never see the same starting value twice under one key, so each text gets a random one. */
const ivLength = 12;

/** A sealed text is the base64 of the starting value and what follows it. */
export function secretsWith<Key>(cipher: Cipher<Key>): Secrets {
  let key: Promise<Key> | undefined;

  function sealKey(): Promise<Key> {
    key ??= cipher.readOrMakeKey().catch((error: unknown) => {
      // The next call may find the key store unlocked.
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
