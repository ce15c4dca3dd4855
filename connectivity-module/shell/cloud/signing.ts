import { fromBase64, toBase64 } from "#/platform/base64";
import { random } from "#/platform/random";

import { getConfig } from "../../host/config";
import { encryptOaep, readPublicKey } from "./rsaOaep";

/** Encrypts a text with the public key of the cloud, or of its service for tracked events. Throws without a key. */
export function encryptP(text: string, role: "iot" | "tracking" = "iot"): string {
  const { TrlonRSAPublicKey, TrlonRSAPublicKeyTracking } = getConfig();
  const key = role === "iot" ? TrlonRSAPublicKey : TrlonRSAPublicKeyTracking;
  const message = new TextEncoder().encode(text);
  return toBase64(encryptOaep(readPublicKey(fromBase64(key)), message, random.bytes(20)));
}

/** The encrypted time, which calls without a login send in place of a token. */
export const signature = (role?: "iot" | "tracking") => encryptP(String(Date.now()), role);
