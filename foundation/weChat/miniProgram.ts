import { Toast } from "#/common/overlays/toast";
import { weChat } from "#/platform/weChat";

import { appSettings, weChatSettings } from "../settings/appSettings";
import { I18n } from "../text/I18n";

/** Opens the membership's own page inside WeChat. */
export async function turnToMiniProgram(): Promise<void> {
  const { wxAppId, universalUrl, membershipProgramId } = weChatSettings;
  try {
    if (!(await weChat.register(wxAppId, universalUrl))) {
      Toast.info(I18n.t("wechat.install"));
      return;
    }
    const isReleased = appSettings.currentEnv.env === "prod";
    await weChat.openMiniProgram(membershipProgramId, isReleased ? "released" : "preview");
  } catch (failure: unknown) {
    // WeChat itself tells its users what went wrong.
    console.warn("[WeChat] The membership page did not open", String(failure));
  }
}
