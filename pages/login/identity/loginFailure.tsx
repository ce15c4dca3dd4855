import { StyleSheet } from "react-native";

import { looks } from "#/common/looks/text";
import { showAlert } from "#/common/overlays/alert";
import { Text } from "#/common/widgets/text";
import { clearCookies } from "#/foundation/identity/cookies";
import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import { ACCOUNT_DELETETION_ERROR_CODE } from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { errorCodeText } from "#/foundation/text/errorCodes";
import { I18n } from "#/foundation/text/I18n";
import { links } from "#/platform/links";

import { brazilianConsumerCentre } from "./identitySettings";

/** The error code for a login that has ended without a usable answer. */
export const noAnswer = "CIAM_CAN_NOT_PASS_PLAYLOAD";

/** Ends a login on the login page and says why. `country` is the one that the member chose. */
export function showLoginFailure(code: string, country?: string): void {
  rootNavigation.navigate("loginPage");
  const ok = { text: I18n.t("components.ok"), onPress: forgetSignIn };
  const reason =
    code === "CIAM0003_BR"
      ? { content: <PhoneInUse /> }
      : { message: loginFailureText(code, country) };
  // The member has to read the reason before the login page asks for another country.
  showAlert({ ...reason, buttons: [ok], rank: "message" });
}

export function loginFailureText(code: string, country?: string): string {
  // How long the member can still withdraw the deletion.
  const days = traitsOf(country).deletesAccountsInAWeek ? 7 : 15;
  return errorCodeText(code, code === ACCOUNT_DELETETION_ERROR_CODE ? { days } : undefined);
}

/** The next try begins with an empty form, not with the account that was refused. */
function forgetSignIn(): void {
  mainStore.dispatch(appActions.setHaveEnteredQLID(false));
  void clearCookies();
}

function PhoneInUse() {
  const { phone, helpForm } = brazilianConsumerCentre;
  return (
    <Text style={styles.text}>
      {I18n.t("errorCode.CIAM0003_BR_01")}
      <Text role="link" style={looks.link} onPress={() => void links.dial(phone)}>
        {phone}
      </Text>
      {I18n.t("errorCode.CIAM0003_BR_02")}
      <Text role="link" style={looks.link} onPress={() => void links.openPage(helpForm)}>
        {helpForm}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...looks.body, textAlign: "center" },
});
