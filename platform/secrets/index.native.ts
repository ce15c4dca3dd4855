import { gcm } from "@noble/ciphers/aes.js";
import * as SecureStore from "expo-secure-store";

import { fromBase64, toBase64 } from "../base64";
import { random } from "../random";
import { secretsWith } from "./sealedText";

const keyName = "sealKey";

export const secrets = secretsWith<Uint8Array>({
  // The phone's key store protects only this key: the texts that it encrypts are too long for the key store itself.
  async readOrMakeKey() {
    const held = await SecureStore.getItemAsync(keyName);
    if (held) return fromBase64(held);
    const made = random.bytes(32);
    await SecureStore.setItemAsync(keyName, toBase64(made), {
      // Not part of an iPhone's backups, so that no other phone gets the key.
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    });
    return made;
  },
  encrypt: async (key, iv, text) => gcm(key, iv).encrypt(text),
  decrypt: async (key, iv, encrypted) => gcm(key, iv).decrypt(encrypted),
});
