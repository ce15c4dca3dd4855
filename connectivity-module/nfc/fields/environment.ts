import { random } from "#/platform/random";

import { fromHex } from "../../link/hex";
import { bes } from "../drivers/cipher";
import { makerSettings } from "../makerSettings";
import { compareVersions, DynamicProtocolVersion } from "../protocolVersions";

/** The tag that the codecs work for. */
export interface ParserContext {
  protocolVersion: string;
  uid: string;
}

const DefaultContext: Readonly<ParserContext> = {
  protocolVersion: DynamicProtocolVersion.MAX,
  uid: "",
};

export const ParserContext = {
  DefaultContext,
  /** From protocol 2.2.0 on the handshake has another form and another key. */
  isV2: (context?: Partial<ParserContext>): boolean =>
    compareVersions(
      context?.protocolVersion ?? DefaultContext.protocolVersion,
      DynamicProtocolVersion.V2_2_0,
    ) >= 0,
};

/** Works on blocks of 16 bytes. */
export interface OstrelCryptor {
  /** Encrypts. */
  r1(block: Uint8Array): Uint8Array;
  /** Decrypts. */
  r2(block: Uint8Array): Uint8Array;
}

/** What the codecs need besides the bytes. */
export interface Environment {
  /** Creates a cryptor with the handshake key for the protocol version in `context`. */
  sc: () => OstrelCryptor;
  random: { bytes(count: number): Uint8Array };
  /** The current tag. Each tag overwrites the values of the one before. */
  context: ParserContext;
  /** True in the test environment only. No codec reads this flag. */
  strictUuid: boolean;
}

let current: Environment | undefined;

function get(): Environment {
  if (!current) throw new Error("The NFC codecs have no environment yet");
  return current;
}

interface HandshakeKeys {
  older: Uint8Array;
  v2: Uint8Array;
}

const keysFrom = ({ older, v2 }: { older: string; v2: string }): HandshakeKeys => ({
  older: fromHex(older),
  v2: fromHex(v2),
});

function cryptorWith(keys: HandshakeKeys): OstrelCryptor {
  const generation = ParserContext.isV2(get().context) ? "v2" : "older";
  return {
    r1: (block) => bes.r0(keys[generation], block),
    r2: (block) => bes.r1(keys[generation], block),
  };
}

const productionKeys = keysFrom(makerSettings.handshakeKeys.production);
const testKeys = keysFrom(makerSettings.handshakeKeys.test);

export const prodOstrelCryptor = (): OstrelCryptor => cryptorWith(productionKeys);

/** Uses the test keys. All test cryptors share them, so replacing a key affects every one. */
export const qaOstrelCryptor = () => ({
  ...cryptorWith(testKeys),
  getKey: () => testKeys.older,
  getKeyV2: () => testKeys.v2,
  setKey(key: Uint8Array) {
    testKeys.older = key;
  },
  setKeyV2(key: Uint8Array) {
    testKeys.v2 = key;
  },
});

const qa: Environment = {
  sc: qaOstrelCryptor,
  random,
  context: { ...DefaultContext },
  strictUuid: true,
};

export const Environment = {
  get,
  set(environment: Environment) {
    current = environment;
  },
  qa,
};
