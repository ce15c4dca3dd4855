/** The basic information on every tool's tag. All of it is text. */
export interface BasicInfo {
  /** Opens the app; ends in the tool's identity. */
  appLinkUrl: string;
  /** A `ModuleType`. */
  moduleType: string;
  protocolVersion: string;
  /** A `Brand`. */
  brand: string;
  productNumber: string;
  productName: string;
  serialNumber: string;
}

/** The fields in the text record of a tool's tag. */
export enum BasicInfoField {
  moduleType = 1,
  protocolVersion = 2,
  brand = 3,
  productNumber = 4,
  productName = 5,
  serialNumber = 6,
  digitalSignature = 7,
}

/** The electronics that the tag belongs to, as short hex texts. */
export enum ModuleType {
  None = "0",
  Standard = "1",
  Compact = "2",
}

/** The value of `MODULE_TYPE_NAME`; undefined for a module that this app does not know. */
export const moduleTypeName = (moduleType: string = ModuleType.None) =>
  Object.entries(ModuleType).find(([, code]) => code === moduleType)?.[0];

export enum Brand {
  TAVIK = "Tavik",
}
