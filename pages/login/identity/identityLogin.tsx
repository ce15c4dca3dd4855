import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { useBackAction } from "#/common/navigation/useBackAction";
import { showAlert } from "#/common/overlays/alert";
import { failureName } from "#/common/store/savedRecord";
import { type LoginRecord, loginApi } from "#/foundation/api/login";
import { replaceStack } from "#/foundation/navigation/stackOperations";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { memberSession } from "#/foundation/session/memberSession";
import { appActions } from "#/foundation/store/actions";
import { useAppSelector } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { crashReporting } from "#/platform/crashReporting";
import { keyboard } from "#/platform/keyboard";
import { WebView } from "#/platform/webView";

import { registryPages } from "./identitySettings";
import { noAnswer, showLoginFailure } from "./loginFailure";
import { type LoginMessage, stepAfter, toLoginMessage } from "./loginMessage";
import { keepSignIn, openLoginPage, reportOfFailure } from "./loginPage";
import { completeLogin, forgetCountry } from "./memberLogin";
import { isTrustedPage, readPageMessage } from "./trustedPage";

type Stage =
  | { name: "signingIn" }
  /** The app has refused the member, and the identity service is logging them out; `code` says why. */
  | { name: "refusing"; code: string }
  /** The login has ended. Ignore all that still comes. */
  | { name: "over" };

/** The identity service's login page, and what becomes of its answer. */
export function IdentityLogin() {
  const navigation = useAppNavigation();
  const params = useRouteParams<"webviewPage">() ?? {};
  const isSynchronizing = useAppSelector(({ login }) => login.haveEnteredQLID);
  const [page, setPage] = useState("");
  const [loading, setLoading] = useState(true);
  const [progress, setProgress] = useState(1);
  // No state: nothing draws it, and the next message may come before a render.
  const stage = useRef<Stage>({ name: "signingIn" });
  const isSignInKept = useRef(false);

  const isOver = () => stage.current.name === "over";
  const end = () => {
    stage.current = { name: "over" };
  };

  /** Members also come here to log in once more. Without a login page their login goes on. */
  const isMember = () => mainStore.getState().login.token !== "";
  const leaveWithoutPage = () => {
    end();
    if (isMember())
      replaceStack(navigation, (current) => {
        // The member may read a message by now, which stays open.
        const rest = current.filter(({ name }) => name !== "webviewPage" && name !== "ciam");
        // At a start there is no page below.
        return current[0]?.name === "webviewPage" ? [{ name: "HomePage" }, ...rest] : rest;
      });
    else navigation.navigate("loginPage");
    tellNetworkError("components.ok");
  };

  const fail = (code: string) => {
    if (isMember() && code === noAnswer) return leaveWithoutPage();
    end();
    // Visitors who come from a scan or the smart tools have chosen their country before.
    showLoginFailure(code, params.country || mainStore.getState().login.area);
  };

  const open = useEffectEvent((address: string | undefined) => {
    if (isOver()) return;
    setLoading(false);
    if (address) return setPage(address);
    if (isMember()) return leaveWithoutPage();
    end();
    if (navigation.canGoBack()) navigation.goBack();
    tellNetworkError("common.ok", () => navigation.navigate("loginPage"));
  });
  const giveUp = useEffectEvent(() => {
    if (!isOver()) leaveWithoutPage();
  });
  const request = useEffectEvent(() => openLoginPage(params, isOver));
  useEffect(() => {
    stage.current = { name: "signingIn" };
    request().then(open, giveUp);
    return end;
  }, []);

  const refuse = async (openId: string) => {
    const code = "INVALID_COUNTRY";
    stage.current = { name: "refusing", code };
    setLoading(true);
    const logoutPage = await loginApi.logout(openId).catch(() => undefined);
    if (isOver()) return;
    if (!logoutPage) return fail(code);
    setPage(logoutPage);
    setLoading(false);
  };

  /** Continues the login as if the web page had posted the result of the binding. */
  const goOnAfterBinding = ({ security, ...login }: LoginRecord) => {
    if (isOver()) return;
    navigation.returnTo("webviewPage");
    const { access_token: accessToken, refresh_token: refreshToken } = security;
    const token = { ...login, security: { accessToken, refreshToken } };
    follow(toLoginMessage({ token }));
  };

  const keep = async () => {
    isSignInKept.current = await keepSignIn().catch((failure: unknown) => {
      console.warn("The sign-in is not kept.", failureName(failure));
      return false;
    });
  };

  const follow = (message: LoginMessage) => {
    const { current } = stage;
    if (current.name === "over" || (current.name === "refusing" && !message.logout)) return;
    const { common } = mainStore.getState();
    if (message.token !== undefined && message.token !== "unusable")
      mainStore.dispatch(appActions.setUserPhoneCountry(message.token.phoneCountry));

    const next = stepAfter(message, common.countryCode);
    switch (next.step) {
      case "loggedIn":
        end();
        completeLogin(navigation, params, next.token);
        // Whatever was kept when the page had loaded: that may be the sign-in of another member, who was here before.
        void keep();
        break;
      case "loggedOut":
        if (current.name === "refusing") return fail(current.code);
        end();
        memberSession.end("loggedOut");
        navigation.navigate("loginPage");
        break;
      case "phoneNotServed":
        end();
        loginApi.logout(next.openId).catch(() => undefined);
        navigation.navigate("IpCountry");
        break;
      case "countryNotServed":
        void refuse(next.openId);
        break;
      case "phoneMissing":
        // The keyboard of the web page would stay open over the next page.
        keyboard.hide();
        navigation.navigate("binding", { nonce: next.nonce, bindingCallBack: goOnAfterBinding });
        break;
      case "refused":
        if (next.code === "COM0028") forgetCountry();
        // The member has to read the reason even if the identity service doesn't answer.
        loginApi.logout(next.openId).catch(() => undefined);
        fail(next.code);
        break;
      case "failed":
        fail(noAnswer);
        break;
      case "nothing":
    }
  };

  const failToLoad = (event: object) => {
    const { current } = stage;
    if (current.name === "over") return;
    fail(current.name === "refusing" ? current.code : noAnswer);
    crashReporting.record(new Error(reportOfFailure(event)));
  };

  /** Going back would show pages of a member who is logged out by now, so it shows the reason instead. */
  const leaveRefusal = () => {
    const { current } = stage;
    if (current.name === "refusing") fail(current.code);
    return current.name === "refusing";
  };
  useBackAction(leaveRefusal);

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle
        title={I18n.t(isSynchronizing ? "ciam.data_synchronization" : "ciam.login")}
        hideBack={isSynchronizing}
        backFunc={() => {
          if (!leaveRefusal()) navigation.goBack();
        }}
      />
      <View style={styles.page}>
        {progress < 1 && <View style={[styles.progress, { width: `${progress * 100}%` }]} />}
        {page !== "" && (
          <WebView
            source={{ uri: page }}
            asBrowser
            renderLoading={() => <Loading />}
            onLoadProgress={({ nativeEvent }) => setProgress(nativeEvent.progress)}
            onLoadEnd={() => {
              if (stage.current.name === "signingIn" && !isSignInKept.current) void keep();
            }}
            onMessage={({ nativeEvent }) => {
              const message = isTrustedPage(page, nativeEvent.url)
                ? readPageMessage(nativeEvent.data)
                : undefined;
              if (message) follow(toLoginMessage(message));
            }}
            onError={({ nativeEvent }) => failToLoad(nativeEvent)}
            onHttpError={({ nativeEvent }) => {
              if (!registryPages.includes(nativeEvent.url)) failToLoad(nativeEvent);
            }}
          />
        )}
        {loading && <Loading />}
      </View>
    </View>
  );
}

function tellNetworkError(button: "common.ok" | "components.ok", onPress?: () => void) {
  showAlert({
    message: I18n.t("common.network_error"),
    buttons: [{ text: I18n.t(button), onPress }],
  });
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  progress: { height: 4, backgroundColor: colors.success },
});
