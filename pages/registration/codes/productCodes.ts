import type { Barcode } from "#/platform/camera/contract";

/** How the tool was read; `scanType` of the store. */
export const CODE_ENCODING_TYPE = {
  QR_CODE: "QR_CODE",
  DMC_CODE: "DMC_CODE",
  /** The printed text of the nameplate. */
  TEXT_REC: "TEXT_REC",
} as const;

export interface ParsedProductCode {
  /** "oldCode": a box of former times, which tells nothing about its tool. */
  type: "productSerial" | "boxSerial" | "oldCode";
  /** What was recognised of the text. Parsing it again gives the same record. */
  productCode: string;
  baretool?: string;
  serial?: string;
  plant?: string;
  scramble?: string;
  sku?: string;
  gtin?: string;
  /** Six digits. */
  date?: string;
}

const toolQrCode =
  /^(?<baretool>[0-9A-Z]{10})(?<serial>\d{9})(?<plant>[0-9A-Z]{3,4})(?<scramble>[0-9a-zA-Z]{4})$/;
const boxQrCode =
  /^(?<sku>[0-9A-Z]{10})(?<baretool>[0-9A-Z]{10})(?<serial>\d{9})(?<plant>[0-9A-Z]{3,4})(?<scramble>[0-9a-zA-Z]{4})$/;
const oldBoxCode = /^[^|]+\|[0-9A-Z]{9,10}\|\d+-\d+$/;

// Data Matrix codes are rows of GS1 elements: an identifier, then its value.
const toolDataMatrix =
  /^(?:91[0-9A-Z]{12,13})?(?:240(?<plant>[0-9a-zA-Z]{3}))?8010(?<baretool>[0-9A-Z]{10})8011(?<serial>\d{9,10})$/;
const boxDataMatrix =
  /^01(?<gtin>\d{14})11(?<date>\d{6})21(?<serial>\d{9})(?:240(?<plant>[0-9a-zA-Z]{3}))?$/;

function match(
  type: ParsedProductCode["type"],
  pattern: RegExp,
  productCode: string,
): ParsedProductCode | false {
  const found = pattern.exec(productCode);
  return found ? { ...found.groups, type, productCode } : false;
}

/** Readers differ in what they put between the elements: separators, brackets, blanks or nothing. */
const withoutSeparators = (text: string) => text.replace(/[^0-9a-zA-Z]+/g, "");

export const parseProductSerial = (text = "") => match("productSerial", toolQrCode, text);

export const parseProductSerialDMC = (text = "") =>
  match("productSerial", toolDataMatrix, withoutSeparators(text));

export const parseProductBoxSerial = (text = "") =>
  match("oldCode", oldBoxCode, text) || match("boxSerial", boxQrCode, text);

export const parseProductBoxSerialDMC = (text = "") =>
  match("boxSerial", boxDataMatrix, withoutSeparators(text));

type Scanned = Pick<Barcode, "data" | "type"> & { format?: string };

/** Some phones name only one of the two, and some call a Data Matrix code a text. */
export const encodingOf = ({ format, type }: Omit<Scanned, "data">) =>
  format === "DATA_MATRIX" || type === "org.iso.DataMatrix" || type === "TEXT"
    ? CODE_ENCODING_TYPE.DMC_CODE
    : CODE_ENCODING_TYPE.QR_CODE;

/** The tool or box that a code belongs to; false for any other code. */
export function checkProductType(barcode: Scanned): ParsedProductCode | false {
  if (encodingOf(barcode) === "DMC_CODE")
    return parseProductSerialDMC(barcode.data) || parseProductBoxSerialDMC(barcode.data);
  // A code may be printed as a web address that ends with it.
  const code = barcode.data.slice(barcode.data.lastIndexOf("/") + 1);
  return parseProductSerial(code) || parseProductBoxSerial(code);
}
