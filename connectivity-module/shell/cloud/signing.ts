import { fromBase64, toBase64 } from "#/platform/base64";
import { random } from "#/platform/random";

import { getConfig } from "../../host/config";
import { encryptOaep, readPublicKey } from "./rsaOaep";

/** Encrypts a plain text for the cloud, or for its part that gathers tracked events. Fails without a key. */
export function encryptP(text: string, role: "iot" | "tracking" = "iot"): string {
  const { TrlonRSAPublicKey, TrlonRSAPublicKeyTracking } = getConfig();
  const key = role === "iot" ? TrlonRSAPublicKey : TrlonRSAPublicKeyTracking;
  const message = new TextEncoder().encode(text);
  return toBase64(encryptOaep(readPublicKey(fromBase64(key)), message, random.bytes(20)));
}

/** The time, encrypted: what a call without a login shows for itself. */
export const signature = (role?: "iot" | "tracking") => encryptP(String(Date.now()), role);
