import { showAlert } from "#/common/overlays/alert";
import { replyOf } from "#/foundation/api/http";
import { recordsOf } from "#/foundation/api/lists";
import { sendRecord, type SentMember } from "#/foundation/api/member";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import type { ConsumerInfo } from "#/foundation/store/records";
import { errorCodeText, getFirstErrorCode } from "#/foundation/text/errorCodes";
import { I18n } from "#/foundation/text/I18n";

/** Sends the profile and gives the record as saved, or nothing if it was refused. The member is then told why. */
export async function saveProfile(
  consumerId: number,
  profile: SentMember,
): Promise<ConsumerInfo | undefined> {
  try {
    const saved = await sendRecord(consumerId, profile);
    if (!saved.errorCode) return saved;
    tellRefusal(saved.errorCode, saved);
  } catch (failure) {
    dynamicToastInfo(
      getFirstErrorCode(replyOf(failure)) === "COM00055"
        ? I18n.t("errorCode.MULTIPLE_ATTEMPTS")
        : I18n.t("firstProfile.failed"),
      2,
    );
  }
  return undefined;
}

function tellRefusal(code: string, { name = "", cellphone = "" }: Partial<ConsumerInfo>): void {
  if (code === "IND008") {
    // A colleague has registered the tax number already. The back end sends their name and phone to be shown here.
    showAlert({
      message: I18n.t("firstProfile.holder", {
        advice: I18n.t("errorCode.GST_NUMBER_EXISTS"),
        name,
        phone: cellphone,
      }),
      buttons: [{ text: I18n.t("components.ok") }],
    });
  } else if (code === "COM00060") dynamicToastInfo(I18n.t("errorCode.REGISTER_MINORITY"), 2);
  // Some refusals have texts of their own here.
  else dynamicToastInfo(I18n.find(`firstProfile.refused.${code}`) ?? errorCodeText(code), 2);
}

export const pointsOf = ({ listParticipated }: ConsumerInfo): number =>
  recordsOf(listParticipated).reduce((sum, { pointReward = 0 }) => sum + pointReward, 0);
