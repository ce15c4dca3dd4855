import type { NdefRecord } from "./ndef";

// The two types of NDEF records on tools' tags, in the formats of the NFC Forum.

const forumTypes = 1;

export const isUri = ({ tnf, type }: NdefRecord): boolean => tnf === forumTypes && type === "U";
export const isText = ({ tnf, type }: NdefRecord): boolean => tnf === forumTypes && type === "T";

/** The first byte of an address record is an index into this list, and stands for the beginning of the address. */
const uriPrefixes = [
  "",
  "http://www.",
  "https://www.",
  "http://",
  "https://",
  "tel:",
  "mailto:",
  "ftp://anonymous:anonymous@",
  "ftp://ftp.",
  "ftps://",
  "sftp://",
  "smb://",
  "nfs://",
  "ftp://",
  "dav://",
  "news:",
  "telnet://",
  "imap:",
  "rtsp://",
  "urn:",
  "pop:",
  "sip:",
  "sips:",
  "tftp:",
  "btspp://",
  "btl2cap://",
  "btgoep://",
  "tcpobex://",
  "irdaobex://",
  "file://",
  "urn:epc:id:",
  "urn:epc:tag:",
  "urn:epc:pat:",
  "urn:epc:raw:",
  "urn:epc:",
  "urn:nfc:",
] as const;

export const decodeUri = (payload: Uint8Array): string =>
  (uriPrefixes[payload[0] ?? 0] ?? "") + new TextDecoder().decode(payload.subarray(1));

export function uriRecord(uri: string): NdefRecord {
  const prefix = uriPrefixes
    .filter((each) => uri.startsWith(each))
    .reduce((longest, each) => (each.length > longest.length ? each : longest));
  const rest = new TextEncoder().encode(uri.slice(prefix.length));
  const payload = Uint8Array.from([uriPrefixes.indexOf(prefix), ...rest]);
  return { tnf: forumTypes, type: "U", payload };
}

/** The first byte holds the encoding, UTF-8 or UTF-16, and the length of the language code in front of the text. */
export function decodeText(payload: Uint8Array): string {
  const [status = 0] = payload;
  const text = payload.subarray(1 + (status & 0x3f));
  if (!(status & 0x80)) return new TextDecoder().decode(text);
  const characters = Array.from({ length: text.length >> 1 }, (_, at) =>
    String.fromCharCode((text[2 * at] ?? 0) * 256 + (text[2 * at + 1] ?? 0)),
  );
  return characters.join("");
}
