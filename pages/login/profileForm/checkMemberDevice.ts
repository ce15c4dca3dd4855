import { loginApi } from "#/foundation/api/login";
import { getDeviceInfo } from "#/foundation/device/device";
import { memberSession } from "#/foundation/session/memberSession";

import { showLoginFailure } from "../identity/loginFailure";

/** The codes of refused phones, and the texts that say so. */
const refusals: Readonly<Record<string, string>> = {
  A10009: "DISABLE_DEVICE",
  A10010: "LIMIT_DEVICE",
};

/** Logs out a member whose phone the back end does not accept. */
export async function checkMemberDevice(openId: string): Promise<void> {
  const { id } = memberSession;
  let answer: string | null;
  try {
    answer = (await loginApi.verifyMobileDevice({ ...getDeviceInfo(), openId })).data.data;
  } catch {
    // Without an answer nobody is refused; the next login asks again.
    return;
  }
  const refusal = refusals[answer ?? ""];
  // The next member on this phone has a check of their own.
  if (!refusal || memberSession.id !== id) return;
  loginApi.logout(openId).catch(() => undefined);
  showLoginFailure(refusal);
}
