import { closeLayers } from "#/common/overlays/layers";
import { ConnectivityModule } from "#/connectivity-module";
import { crashReporting } from "#/platform/crashReporting";
import { forgetPicked } from "#/platform/files/picked";
import { forgetDocuments } from "#/platform/pdfView/fetched";

import { clearCookies } from "../identity/cookies";
import { forgetSignIns } from "../identity/keptSignIns";
import { receiveMessagesOf } from "../push/pushReceiver";
import { withdrawals } from "../settings/withdrawals";
import { mainStore } from "../store/mainStore";
import { loginActions } from "../store/slices/login";

export interface Tokens {
  accessToken: string;
  refreshToken: string;
}

/** Why a login ends, and whether the app then forgets all but what the next login page needs. */
const resetsApp = {
  /** The back end no longer takes it. */
  refused: true,
  loggedOut: true,
  /** It ran out while the app was closed. */
  expired: false,
  accountDeleted: false,
};
export type EndReason = keyof typeof resetsApp;

/** A call waited for a login that has ended meanwhile. The member knows. */
export class LoginEndedFailure extends Error {
  override name = "LoginEndedFailure";
}

/**
 * Forgets all that the phone keeps of a member, however the login ends. Each part sees to it that nothing which was begun
 * before brings it back. The cookies of the page `next` belong to the next member already.
 */
function forgetMember(next?: string): void {
  mainStore.dispatch(loginActions.setClearToken());
  mainStore.dispatch(loginActions.setFCMToken(""));
  memberSession.isFirstHome = true;
  ConnectivityModule.logout();
  crashReporting.setUserId("");
  closeLayers();
  forgetSignIns();
  void clearCookies(next);
  Promise.all([forgetDocuments(), forgetPicked()]).catch((failure: unknown) =>
    console.warn("Not all of the member's files could be deleted.", failure),
  );
}

let id = 0;
/** The last login has ended. Calls of it that are refused now are no news. */
let logoutByOthers = false;
const refusalListeners = new Set<() => void>();

/** The member's login on this phone. It begins, is renewed and ends here alone; pages show what follows. */
export const memberSession = {
  /** Another one with each beginning and each end, so that an answer to the last member never concerns the next. */
  get id(): number {
    return id;
  },

  /** The next home page is the first one after a start or a login: it checks versions and terms. */
  isFirstHome: true,

  /** A visitor sets out to log in: from now on a refused call leads to the login page again. */
  prepare(): void {
    logoutByOthers = false;
  },

  begin(tokens: Tokens, memberId: number): void {
    const { consumerInfo: last, ciamLink } = mainStore.getState().login;
    // After a look at the account pages members log in anew, and somebody else can do so in their place.
    if (last && last.id !== memberId) {
      forgetMember(ciamLink);
      void receiveMessagesOf(null);
    }
    id++;
    logoutByOthers = false;
    withdrawals.failedTime = 0;
    memberSession.renew(tokens);
  },

  renew({ accessToken, refreshToken }: Tokens): void {
    mainStore.dispatch(loginActions.setToken(accessToken));
    mainStore.dispatch(loginActions.setRefreshToken(refreshToken));
    // The tools' cloud takes the same one.
    ConnectivityModule.login({ token: accessToken });
  },

  /** Goes on with the stored login after a start of the app. */
  resume(): void {
    const { token, consumerInfo } = mainStore.getState().login;
    void receiveMessagesOf(consumerInfo);
    ConnectivityModule.login({ token });
  },

  /** Ends the login at once. The caller opens the next page, except after a refusal: that is for `onRefused`. */
  end(reason: EndReason): void {
    // Calls that were under way are refused one after the other, also after a logout.
    if (reason === "refused" && logoutByOthers) return;
    logoutByOthers = true;
    id++;
    if (resetsApp[reason]) mainStore.dispatch({ type: "USER_LOGOUT" });
    forgetMember();
    void receiveMessagesOf(null);
    console.log("clear token");
    if (reason === "refused") for (const listener of refusalListeners) listener();
  },

  /** Tells of each login that the back end has ended. Returns what ends the listening. */
  onRefused(listener: () => void): () => void {
    refusalListeners.add(listener);
    return () => void refusalListeners.delete(listener);
  },
};

/**
 * For work of several steps: returns a check that fails once the present login has ended. Without it the next step would
 * be taken in the name of whoever has logged in meanwhile.
 */
export function loginCheck(): () => void {
  const login = id;
  return () => {
    if (id !== login) throw new LoginEndedFailure();
  };
}
