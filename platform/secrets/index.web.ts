import { get, update } from "idb-keyval";

import { SealBrokenError, type Secrets } from "./contract";
import { ivLength, joinSealed, splitSealed } from "./sealedText";

let key: Promise<CryptoKey> | undefined;

async function readOrMakeKey(): Promise<CryptoKey> {
  const made = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
    "encrypt",
    "decrypt",
  ]);
  // A browser that keeps nothing between visits needs no key between them either.
  if (typeof indexedDB === "undefined") return made;
  // Two windows may start at once: the first one's key is everybody's.
  await update<CryptoKey>("sealKey", (held) => held ?? made);
  return (await get<CryptoKey>("sealKey")) ?? made;
}

function sealKey(): Promise<CryptoKey> {
  key ??= readOrMakeKey().catch((error: unknown) => {
    key = undefined;
    throw error;
  });
  return key;
}

export const secrets: Secrets = {
  async seal(text) {
    const iv = crypto.getRandomValues(new Uint8Array(ivLength));
    const encrypted = await crypto.subtle.encrypt(
      { name: "AES-GCM", iv },
      await sealKey(),
      new TextEncoder().encode(text),
    );
    return joinSealed(iv, new Uint8Array(encrypted));
  },
  async open(sealed) {
    const usedKey = await sealKey();
    try {
      const { iv, encrypted } = splitSealed(sealed);
      return new TextDecoder().decode(
        await crypto.subtle.decrypt({ name: "AES-GCM", iv }, usedKey, encrypted),
      );
    } catch (cause) {
      throw new SealBrokenError("The text was not sealed in this browser", { cause });
    }
  },
};
