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
