import { hmac } from "@noble/hashes/hmac.js";
import { md5, sha1 } from "@noble/hashes/legacy.js";
import { sha256 } from "@noble/hashes/sha2.js";

import { PassiveProtocolVersion } from "../protocolVersions";
import type { BasicInfo } from "./basicInfo";

/** Tags that were signed long ago are still in use. */
const olderDigests = new Map<string, typeof md5>([
  [PassiveProtocolVersion.V1_0_0, md5],
  [PassiveProtocolVersion.V1_1_0, sha1],
]);

const utf8 = (text: string) => new TextEncoder().encode(text);

const passitveTagHmac = (protocolVersion = "", uid: string, content: string): Uint8Array =>
  hmac(olderDigests.get(protocolVersion) ?? sha256, utf8(uid), utf8(content));

const toSignatureContent = (info: Partial<BasicInfo>): string =>
  [
    info.appLinkUrl,
    info.moduleType,
    info.protocolVersion,
    info.brand,
    info.productNumber,
    info.productName,
    info.serialNumber,
  ].join("\n");

/**
 * Signs the information together with the chip's UID, so that a copy on another chip is noticed. Tags store the
 * signature without its first byte.
 */
export const signatureOf = (info: Partial<BasicInfo>, uid: string): Uint8Array =>
  passitveTagHmac(info.protocolVersion, uid, toSignatureContent(info)).subarray(1);
