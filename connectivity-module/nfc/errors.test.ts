import { expect, test } from "vitest";

import { NFCSDKErrorBase, NFCSDKErrorMsg, PTNfcSDKError } from "./errors";

class DriverError extends NFCSDKErrorBase {}

test("errors of the library pass unchanged, others become general ones", () => {
  const own = new DriverError(NFCSDKErrorMsg.TransceiveError, "tag lost");
  expect(PTNfcSDKError.from(own)).toBe(own);

  const foreign = Object.assign(new Error("out of range"), { code: 12 });
  const wrapped = PTNfcSDKError.from(foreign);
  expect(wrapped).toBeInstanceOf(PTNfcSDKError);
  expect(wrapped).toMatchObject({ message: NFCSDKErrorMsg.GeneralError, cause: foreign, code: 12 });
});
