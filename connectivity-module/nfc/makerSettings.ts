/**
 * What only the maker of the tools knows of their tags. These values are made up, and the virtual tools share them:
 * real tools need the maker's.
 */
export const makerSettings = {
  /** The checksum behind each mail: a CRC of 16 bits. */
  mailChecksum: { polynomial: 0x1021, initial: 0xffff },
  /** Follows the tool's ten identity bytes to make the key that scrambles its mails. */
  scramblingKeyEnd: [0x4d, 0x61, 0x69, 0x6c, 0x00, 0x01],
} as const;
