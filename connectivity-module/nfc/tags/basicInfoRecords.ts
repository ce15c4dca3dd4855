import { toHex } from "../../link/hex";
import type { ToolTagChip } from "../drivers/contract";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import { flatMap, many, noBytes, ParsingError, record } from "../kit/codec";
import { numberOfBytes, uint8 } from "../kit/fields";
import type { NdefRecord } from "../kit/ndef";
import { decodeUri, isText, isUri, uriRecord } from "../kit/ndefRecords";
import { type BasicInfo, BasicInfoField } from "./basicInfo";
import { signatureOf } from "./signature";

// A tool's tag holds its basic information in two NDEF records: a link that ends in the tool's identity, and a text
// record whose payload is not plain text, but a list of fields.

const field = record({
  type: uint8,
  value: flatMap(uint8, {
    next: numberOfBytes,
    split: (bytes: Uint8Array) => [bytes.length, numberOfBytes(bytes.length)],
  }),
});

/** In the order in which tags hold them. The first two are enough to recognise a tag. */
const textFields = [
  "moduleType",
  "protocolVersion",
  "brand",
  "productNumber",
  "productName",
  "serialNumber",
] as const;
const wantedFields = { short: 2, full: textFields.length + 1 };

export type BasicInfoExtent = keyof typeof wantedFields;

const unsupported = (cause: string) => new PTNfcSDKError(NFCSDKErrorMsg.UnsupportedTag, cause);

function nextField(bytes: Uint8Array) {
  try {
    return field.parse(bytes);
  } catch (error) {
    throw error instanceof ParsingError ? unsupported("data too short") : error;
  }
}

function checkSignature(info: Partial<BasicInfo>, uid: string, signature: Uint8Array): void {
  if (!info.protocolVersion) throw unsupported("needs protocolVersion to calculate signature");
  if (toHex(signatureOf(info, uid)) !== toHex(signature))
    throw unsupported("signature doesn't match");
}

/** `uid` is that of the tag: the signature covers it. */
export function decodePayload(
  payload: Uint8Array,
  appLinkUrl: string,
  uid: string,
  extent: BasicInfoExtent,
): Partial<BasicInfo> {
  const info: Partial<BasicInfo> = { appLinkUrl };
  let isSigned = false;
  let rest = payload;
  for (let read = 0; read < wantedFields[extent]; read++) {
    const [{ type, value }, next] = nextField(rest);
    const name = textFields.find((each) => BasicInfoField[each] === type);
    if (name) {
      info[name] = new TextDecoder().decode(value);
    } else if (type === BasicInfoField.digitalSignature) {
      checkSignature(info, uid, value);
      isSigned = true;
    } else {
      throw unsupported(`unsupported type: ${type}`);
    }
    rest = next;
  }
  if (extent === "full" && !isSigned) throw unsupported("signature doesn't match");
  return info;
}

/** The records for the tag with this UID, with their signature. */
export function basicInfoRecords(
  info: Partial<BasicInfo> & Pick<BasicInfo, "appLinkUrl" | "protocolVersion">,
  uid: string,
): NdefRecord[] {
  const texts = textFields.map((name) => ({
    type: BasicInfoField[name],
    value: new TextEncoder().encode(info[name]),
  }));
  const signature = { type: BasicInfoField.digitalSignature, value: signatureOf(info, uid) };
  const payload = many(field).print([...texts, signature], noBytes);
  return [uriRecord(info.appLinkUrl), { tnf: 1, type: "T", payload }];
}

/** A foreign tag can hold anything. Data that can't be parsed counts as no records. */
async function readRecords(tag: Pick<ToolTagChip, "readNdef">): Promise<readonly NdefRecord[]> {
  try {
    return await tag.readNdef();
  } catch (error) {
    if (error instanceof ParsingError) return [];
    throw error;
  }
}

export async function readBasicInfo(
  tag: Pick<ToolTagChip, "uidString" | "readNdef">,
  extent: BasicInfoExtent = "full",
): Promise<Partial<BasicInfo>> {
  const [link, fields, ...more] = await readRecords(tag);
  if (!link || !fields || more.length > 0) throw unsupported("Not valid/initialized");
  return decodePayload(fields.payload, decodeUri(link.payload), tag.uidString, extent);
}

/**
 * Does the same as a short `readBasicInfo` for callers that already have the records, and adds the tool's identity in
 * hex.
 */
export function extractProtocol([link, fields]: readonly NdefRecord[]) {
  if (!link || !isUri(link)) throw new Error("the 1st record is not uri record");
  if (!fields || !isText(fields)) throw new Error("the 2nd record is not text record");
  const applink = decodeUri(link.payload);
  const { moduleType, protocolVersion } = decodePayload(fields.payload, applink, "", "short");
  const ptid = applink.slice(applink.lastIndexOf("/") + 1);
  if (!/^[\da-f]{20}$/i.test(ptid)) throw new Error("ptid does not exist on the 1st uri record");
  return { applink, version: protocolVersion, moduleType, ptid };
}
