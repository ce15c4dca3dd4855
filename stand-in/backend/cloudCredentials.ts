import { constants, createPrivateKey, privateDecrypt } from "node:crypto";

import { privateKeys } from "./cloudKeys";
import type { Member } from "./records";
import { type Call, refused, type Reply } from "./service";

const { nonProduction, production } = privateKeys;

/**
 * The keys that each address of the cloud has. One address gets the events of all countries without a cloud of their
 * own.
 */
const keysAt: Readonly<Record<string, { iot: string; tracking: readonly string[] }>> = {
  "development-cn": { iot: nonProduction.cn, tracking: [nonProduction.tracking] },
  "development-rap": {
    iot: nonProduction.rap,
    tracking: [nonProduction.tracking, production.tracking],
  },
  "qa-cn": { iot: nonProduction.cn, tracking: [nonProduction.tracking] },
  "staging-rap": { iot: nonProduction.rap, tracking: [nonProduction.tracking] },
  "production-cn": { iot: production.cn, tracking: [production.tracking] },
  "production-rap": { iot: production.rap, tracking: [production.tracking] },
  "production-ree": { iot: production.ree, tracking: [production.tracking] },
};

/**
 * Decrypts a text that the module has encrypted for the called address; undefined when it has used another key, or
 * none.
 */
export function opened(
  { path }: Call,
  text: unknown,
  part: "iot" | "tracking" = "iot",
): string | undefined {
  const keys = keysAt[path["place"] ?? ""]?.[part] ?? [];
  for (const key of [keys].flat()) {
    try {
      return privateDecrypt(
        {
          key: createPrivateKey({ key: Buffer.from(key, "base64"), format: "der", type: "pkcs8" }),
          padding: constants.RSA_PKCS1_OAEP_PADDING,
          oaepHash: "sha1",
        },
        Buffer.from(String(text), "base64"),
      ).toString();
    } catch {
      // It was encrypted with another key, or not at all.
    }
  }
  return undefined;
}

type Answer = (call: Call) => Reply;

/** For calls that are authorised by the encrypted time instead of a login. */
export const signed =
  (answer: Answer, part?: "tracking"): Answer =>
  (call) =>
    /^\d{13}$/.test(opened(call, call.headers["signature"], part) ?? "")
      ? answer(call)
      : refused(401, "The signature was not made with the key of this address.");

/** For calls about a tool, which is given by its encrypted identity. */
export const aboutTool =
  (answer: (call: Call, ptId: string) => Reply): Answer =>
  (call) => {
    const ptId = opened(call, call.headers["ptid"]);
    return ptId
      ? answer(call, ptId)
      : refused(400, "The ptId was not encrypted with the key of this address.");
  };

/** For calls that only members may make. Reading the member refuses a call without a valid token. */
export const forMembers =
  (answer: (call: Call, member: Member) => Reply): Answer =>
  (call) =>
    answer(call, call.member);
