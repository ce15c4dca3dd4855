import { random } from "#/platform/random";

import { Environment, prodOstrelCryptor } from "../fields/environment";

/** What the codecs can be run with: the keys of real tools, or replaceable ones. */
export const environments = {
  prod: {
    sc: prodOstrelCryptor,
    random,
    context: { protocolVersion: "", uid: "" },
    strictUuid: false,
  },
  // The context is a copy, because each tag changes it.
  qa: { ...Environment.qa, context: { ...Environment.qa.context } },
} satisfies Record<string, Environment>;
