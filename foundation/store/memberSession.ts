import { ConnectivityModule } from "#/connectivity-module";
import { cookies } from "#/platform/cookies";
import { forgetPicked } from "#/platform/files/picked";
import { forgetDocuments } from "#/platform/pdfView/fetched";

import { rootNavigation } from "../navigation/rootNavigation";
import { loginActions } from "./slices/login";

/** Hands the token to the tools' part of the app as well, whose cloud takes the same one. */
export function setToken(token: string) {
  ConnectivityModule.login({ token });
  return loginActions.setToken(token);
}

/** Ends the login on this phone and shows the login page, unless `noNavigate` is true. */
export function setClearToken(noNavigate = false) {
  cookies.clearAll().then(
    () => {
      console.log("CookieManager.clearAll => done");
    },
    (failure: unknown) => {
      console.warn(
        "The cookies could not be cleared.",
        failure instanceof Error ? failure.name : "",
      );
    },
  );
  Promise.all([forgetDocuments(), forgetPicked()]).catch((failure: unknown) =>
    console.warn("Not all of the member's files could be deleted.", failure),
  );
  if (!noNavigate) rootNavigation.navigate("loginPage");
  console.log("clear token");
  ConnectivityModule.logout();
  return { type: "SET_CLEAR_TOKEN" } as const;
}
