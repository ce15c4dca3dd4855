/**
 * What only the maker of the tools knows of their tags. These values are made up, and the virtual tools share them:
 * real tools need the maker's.
 */
export const makerSettings = {
  /** Opens the app. On a tag the tool's identity follows, behind a slash. */
  appLink: "https://tool.tradeloom.example",
  /** Where the tool's memory areas lie in the chip, in blocks of 4 bytes. The NDEF message comes before them. */
  areas: {
    generalData: { firstBlock: 72, blocks: 24 },
    featureData: { firstBlock: 96, blocks: 64 },
    loggingData: { firstBlock: 160, blocks: 352 },
  },
  /** The checksum behind each mail: a CRC of 16 bits. */
  mailChecksum: { polynomial: 0x1021, initial: 0xffff },
  /** The key that scrambles a tool's mails consists of the tool's ten identity bytes and these six. */
  scramblingKeyEnd: [0x4d, 0x61, 0x69, 0x6c, 0x00, 0x01],
  /** The handshake keys by which tools recognise the app, in hex: one for protocols before 2.2.0, one from then on. */
  handshakeKeys: {
    production: {
      older: "8d1f5a3c60e7429bb4c80f7e21d596aa",
      v2: "27c4be905d13f86a7e0b49d2a5613cf8",
    },
    test: {
      older: "54657374206b657920666f7220746f6f",
      v2: "54657374206b65792c2073657373696f",
    },
  },
} as const;
