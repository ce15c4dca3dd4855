import { gcm } from "@noble/ciphers/aes.js";
import * as SecureStore from "expo-secure-store";

import { fromBase64, toBase64 } from "../base64";
import { random } from "../random";
import { SealBrokenError, type Secrets } from "./contract";
import { ivLength, joinSealed, splitSealed } from "./sealedText";

const keyName = "sealKey";

let key: Promise<Uint8Array> | undefined;

// The phone's key store encrypts this key; what it seals is too long for the key store itself.
async function readOrMakeKey(): Promise<Uint8Array> {
  const held = await SecureStore.getItemAsync(keyName);
  if (held) return fromBase64(held);
  const made = random.bytes(32);
  await SecureStore.setItemAsync(keyName, toBase64(made));
  return made;
}

function sealKey(): Promise<Uint8Array> {
  key ??= readOrMakeKey().catch((error: unknown) => {
    // The next call may find the key store unlocked.
    key = undefined;
    throw error;
  });
  return key;
}

export const secrets: Secrets = {
  async seal(text) {
    const iv = random.bytes(ivLength);
    return joinSealed(iv, gcm(await sealKey(), iv).encrypt(new TextEncoder().encode(text)));
  },
  async open(sealed) {
    const usedKey = await sealKey();
    try {
      const { iv, encrypted } = splitSealed(sealed);
      return new TextDecoder().decode(gcm(usedKey, iv).decrypt(encrypted));
    } catch (cause) {
      throw new SealBrokenError("The text was not sealed on this phone", { cause });
    }
  },
};
