import { replyOf } from "#/foundation/api/http";
import { referralApi } from "#/foundation/api/referral";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { removeCharFromString } from "#/foundation/format/brazil";
import type { ReferralContact } from "#/foundation/navigation/params/home";
import { errorCodeText } from "#/foundation/text/errorCodes";
import { I18n } from "#/foundation/text/I18n";
import { contacts } from "#/platform/contacts";

/** Everybody in the phone's address book who has a number. */
export async function invitableContacts(): Promise<ReferralContact[]> {
  const all = await contacts.all();
  return all.flatMap(({ displayName, givenName, familyName, phoneNumbers: [cellphone] }) =>
    cellphone
      ? [
          {
            cellphone,
            displayName: displayName || `${givenName} ${familyName}`.trim() || cellphone,
          },
        ]
      : [],
  );
}

/** Time for the list of contacts to close. */
const beforeToastMs = 400;

/** Sends the link to each contact, and tells the member how it went. */
export async function sendInvitations(
  picked: readonly ReferralContact[],
  url: string,
  country: string,
): Promise<void> {
  if (picked.length === 0) return;
  let result = I18n.t("my_referral.send_sms");
  try {
    await Promise.all(
      picked.map(({ cellphone }) =>
        referralApi.sendSms({ mobileNumber: removeCharFromString(cellphone), url, country }),
      ),
    );
  } catch (failure) {
    result = errorCodeText(replyOf(failure)?.data.messageList?.[0]?.content ?? "unExceptionError");
  }
  setTimeout(() => dynamicToastInfo(result, 2), beforeToastMs);
}
