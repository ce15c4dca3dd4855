import { random } from "#/platform/random";

import { Environment, prodOstrelCryptor } from "../fields/environment";

/** The codecs' environments: `prod` has the keys of real tools, `qa` has test keys that can be replaced. */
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
