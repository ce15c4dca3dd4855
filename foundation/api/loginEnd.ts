import { showAlert } from "#/common/overlays/alert";

import { session } from "../settings/session";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import { I18n } from "../text/I18n";

/** The login of a call ended while the call waited for a new token. The member knows. */
export class LoginEndedFailure extends Error {
  override name = "LoginEndedFailure";
}

/** Shows the login page to members whose login the back end no longer takes, and says why. */
export function endRefusedLogin(): void {
  if (session.logoutByOthers) return;
  session.logoutByOthers = true;
  mainStore.dispatch({ type: "USER_LOGOUT" });
  mainStore.dispatch(appActions.setClearToken());
  showAlert({ message: I18n.t("home.loginInvalid"), buttons: [{ text: "ok" }] });
}
