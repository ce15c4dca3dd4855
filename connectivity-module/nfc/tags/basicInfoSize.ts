import { makerSettings } from "../makerSettings";
import type { BasicInfo } from "./basicInfo";

const usualStorage = 492;

/** The smallest chip has too little memory for it. */
export const hasRoomForLongSignature = (availableStorage: number) => availableStorage >= 144;

const utf8Length = (text = "") => new TextEncoder().encode(text).length;

/** How many bytes the message with this information takes on a tag. */
export function checkBasicInfoSize(
  info: Partial<BasicInfo>,
  status?: { availableStorage: number },
): number {
  const isRoomy = hasRoomForLongSignature(status?.availableStorage || usualStorage);
  const { brand, productNumber, productName, serialNumber } = info;
  const texts = [brand, productNumber, productName, serialNumber].map(utf8Length);
  // The 20 bytes are the heads of all seven fields, the module type and the protocol version.
  const fields = texts.reduce((sum, length) => sum + length, 20 + (isRoomy ? 32 : 20));
  const link = (info.appLinkUrl ?? makerSettings.appLink).length - "https://".length;
  const recordHeads = 5 + (fields > 254 ? 7 : 4);
  return link + fields + recordHeads;
}
