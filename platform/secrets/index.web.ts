import { get, update } from "idb-keyval";

import { secretsWith } from "./sealedText";

export const secrets = secretsWith<CryptoKey>({
  async readOrMakeKey() {
    const made = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
      "encrypt",
      "decrypt",
    ]);
    // A browser that stores nothing between visits needs no lasting key either.
    if (typeof indexedDB === "undefined") return made;
    // Two windows may start at the same time: both use the key that was stored first.
    await update<CryptoKey>("sealKey", (held) => held ?? made);
    return (await get<CryptoKey>("sealKey")) ?? made;
  },
  encrypt: async (key, iv, text) =>
    new Uint8Array(await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, text)),
  decrypt: async (key, iv, encrypted) =>
    new Uint8Array(await crypto.subtle.decrypt({ name: "AES-GCM", iv }, key, encrypted)),
});
