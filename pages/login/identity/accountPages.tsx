import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { useBackAction } from "#/common/navigation/useBackAction";
import { showAlert } from "#/common/overlays/alert";
import { loginApi } from "#/foundation/api/login";
import { memberApi } from "#/foundation/api/member";
import { useNetworkReturn } from "#/foundation/api/useNetworkReturn";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import { setCookieInCiamPage } from "#/foundation/identity/cookies";
import { showDeletionResult } from "#/foundation/member/accountDeletion";
import type { AccountPageParams } from "#/foundation/navigation/params/login";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useLeadOn } from "#/foundation/navigation/useLeadOn";
import { memberSession } from "#/foundation/session/memberSession";
import {
  CHANGE_ACCOUNT_TYPE,
  ciamType,
  isSocialLogin,
  SOCIAL_LOGIN_TYPE,
} from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { NoRows } from "#/foundation/widgets/noRows";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { WebView } from "#/platform/webView";

import { accountPageLanguage } from "./loginPage";
import { isTrustedPage, readPageMessage } from "./trustedPage";

const titles: Readonly<Record<string, TextKey>> = {
  [CHANGE_ACCOUNT_TYPE.BIND_EMAIL]: "ciam.bind_email",
  [CHANGE_ACCOUNT_TYPE.CHANGE_EMAIL]: "ciam.change_email",
  [CHANGE_ACCOUNT_TYPE.MOBILE]: "ciam.change_phone",
  [CHANGE_ACCOUNT_TYPE.PASSWORD]: "ciam.change_password",
  [ciamType.DELETE_ACCOUNT]: "accountDeletion.title",
};

/** The identity service has one page for everything about the e-mail address. */
const emailPage = 5;

/** The identity service takes a while to report a deletion that was asked for just before the page was left. */
const deletionCheckDelayMs = 3000;

type Stage = "open" | "checkingDeletion" | "loggingOut" | "over";

/** The identity service's pages about the member's account, and every logout that a member asks for. */
export function AccountPages() {
  const params = useRouteParams<"ciam">();
  // From the profile above a message, a member comes back to this page for something else. The key then begins it anew.
  return <AccountPage key={params.type} {...params} />;
}

function AccountPage(params: AccountPageParams) {
  const navigation = useAppNavigation();
  const leadOn = useLeadOn();
  const { type, openId, isHome } = params;
  // A copy: a logout empties the store while this page is still open.
  const [member] = useState(() => mainStore.getState().login.consumerInfo);
  /** Whether a new login was due before this page opened. Then it still is if the member cancels. */
  const [wasDue] = useState(() => mainStore.getState().login.haveEnteredQLID);
  const { trustsAccountPages } = traitsOf(member?.country);
  const [page, setPage] = useState("");
  const [loading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [tries, setTries] = useState(0);
  const stage = useRef<Stage>("open");
  const check = useRef<ReturnType<typeof setTimeout>>(undefined);

  const isOver = () => stage.current === "over";

  const finishLogout = () => {
    if (isOver()) return;
    stage.current = "over";
    memberSession.end("loggedOut");
    navigation.navigate("loginPage");
  };

  const showLogoutPage = (address: string | undefined) => {
    if (type === "logout" || !address) return finishLogout();
    if (isOver()) return;
    setPage(address);
    setLoading(false);
  };

  const logOut = () => {
    stage.current = "loggingOut";
    loginApi.logout(openId).then(showLogoutPage, finishLogout);
  };

  const showDeletion = (succeeded: boolean) => {
    stage.current = "over";
    if (succeeded) memberSession.end("accountDeleted");
    showDeletionResult(navigation, succeeded ? "takenByIdentityService" : "failed");
  };

  const isDeletion = type === ciamType.DELETE_ACCOUNT;
  const showPage = (address: string | undefined) => {
    if (isOver()) return;
    setLoading(false);
    if (address) {
      setPage(address);
      // The app learns what the member changes on the web page only from a new login.
      if (!trustsAccountPages && !isDeletion)
        mainStore.dispatch(appActions.setHaveEnteredQLID(true));
    } else if (isDeletion) showDeletion(false);
    else fail();
  };
  const fail = () => {
    setPage("");
    setFailed(true);
    dynamicToastInfo(I18n.t("common.network_error"), 2);
  };
  const tryAgain = () => {
    setFailed(false);
    setLoading(true);
    setTries(tries + 1);
  };
  useNetworkReturn({ isWaiting: loading, hasFailed }, tryAgain);

  const begin = useEffectEvent(() => {
    if (type === "logout") return logOut();
    const signedIn = setCookieInCiamPage();
    if (isSocialLogin(mainStore.getState().login.loginChannel))
      // These pages ask for a password. Members with a social account get one by a normal login.
      navigation.replace("webviewPage", {
        type: SOCIAL_LOGIN_TYPE.oldSocialAccountReLogin,
        country: member?.country,
        otherNavigationParams: params,
      });
    else
      Promise.all([addressOf(type, member), signedIn]).then(
        ([address]) => showPage(address),
        () => showPage(undefined),
      );
  });
  useEffect(() => {
    stage.current = "open";
    begin();
    return () => {
      stage.current = "over";
      clearTimeout(check.current);
    };
  }, [tries]);

  const leave = () => {
    // The web page may still come while this one moves out.
    stage.current = "over";
    navigation.goBack();
  };

  const hear = (message: Record<string, unknown>) => {
    if (isOver()) return;
    if (message.clickCancel) {
      mainStore.dispatch(appActions.setHaveEnteredQLID(wasDue));
      leave();
    } else if (message.accountDeleted) showDeletion(true);
    else if (message.changePassword || message.changeAccount) {
      if (stage.current === "loggingOut") return;
      if (!isHome || !member) {
        setLoading(true);
        return logOut();
      }
      const email = typeof message.email === "string" ? message.email : member.email;
      mainStore.dispatch(appActions.setConsumerInfo({ ...member, emailBnding: true, email }));
      // The app knows what has changed, so neither "back" nor the next start needs a new login.
      mainStore.dispatch(appActions.setHaveEnteredQLID(false));
      navigation.replace("profile");
    } else if (message.logout) finishLogout();
  };

  const checkDeletionSoon = (isLastTry: boolean) => {
    check.current = setTimeout(() => void checkDeletion(isLastTry), deletionCheckDelayMs);
  };
  const checkDeletion = async (isLastTry: boolean) => {
    const answer = await memberApi.getDeletionStatus(member?.openId ?? "").catch(() => undefined);
    if (isOver()) return;
    if (answer?.data.data) return showDeletion(true);
    if (!answer && !isLastTry) return checkDeletionSoon(true);
    leadOn(() => {
      navigation.navigate("Setting");
      if (!answer)
        showAlert({
          message: I18n.t("accountDeletion.unknown"),
          buttons: [{ text: I18n.t("common.ok") }],
        });
    });
  };

  const goBack = () => {
    if (stage.current === "loggingOut") finishLogout();
    else if (stage.current === "checkingDeletion") navigation.navigate("Setting");
    else if (isOver()) navigation.goBack();
    else if (mainStore.getState().login.haveEnteredQLID)
      navigation.navigate("webviewPage", { country: member?.country });
    // Without a page there was no deletion to ask about.
    else if (!isDeletion || trustsAccountPages || page === "") leave();
    else {
      stage.current = "checkingDeletion";
      setFailed(false);
      setLoading(true);
      checkDeletionSoon(false);
    }
    return true;
  };
  useBackAction(goBack);

  const failToLoad = () => {
    console.warn("[ciam] The page did not load.");
    if (stage.current === "loggingOut") finishLogout();
  };

  const title = titles[type];
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={title && I18n.t(title)} backFunc={goBack} />
      <View style={styles.page}>
        {page !== "" && (
          <WebView
            source={{ uri: page }}
            renderLoading={() => <Loading />}
            onMessage={({ nativeEvent }) => {
              const message = isTrustedPage(page, nativeEvent.url)
                ? readPageMessage(nativeEvent.data)
                : undefined;
              if (message) hear(message);
            }}
            onError={() => {
              failToLoad();
              if (!isOver()) fail();
            }}
            onHttpError={failToLoad}
          />
        )}
        {hasFailed && <NoRows failure={I18n.t("common.network_error")} onRetry={tryAgain} />}
        {loading && <Loading />}
      </View>
    </View>
  );
}

async function addressOf(type: number, member: ConsumerInfo | null): Promise<string> {
  if (!member) throw new Error("Nobody is logged in.");
  if (type === ciamType.DELETE_ACCOUNT)
    return (await loginApi.getCiamAccountDeletionUrl(member.id)).data.data;
  const aboutEmail =
    type === CHANGE_ACCOUNT_TYPE.CHANGE_EMAIL || type === CHANGE_ACCOUNT_TYPE.BIND_EMAIL;
  const reply = await loginApi.getOuthLink({
    code: member.openId,
    location: mainStore.getState().login.location,
    userType: "CONSUMER",
    language: accountPageLanguage(),
    type: aboutEmail ? emailPage : type,
  });
  return reply.data.data;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
