import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { loginApi } from "#/foundation/api/login";
import { clearCookies, setCookie, transferCookieByResponse } from "#/foundation/identity/cookies";
import { loadDisabledFeatureList } from "#/foundation/member/features";
import { jumpPage } from "#/foundation/navigation/stackOperations";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { Loading } from "#/foundation/widgets/loading";
import { WayBack } from "#/foundation/widgets/tavikTitle";
import { WebView } from "#/platform/webView";

import { noAnswer, showLoginFailure } from "./loginFailure";
import { type LoginMessage, toLoginMessage } from "./loginMessage";
import { forgetCountry, storeLogin } from "./memberLogin";
import { isTrustedPage, readPageMessage } from "./trustedPage";
import { saveGrant } from "./weChatGrant";

/** Completes a login by WeChat on the identity service's page. */
export function WxLogin() {
  const navigation = useAppNavigation();
  const params = useRouteParams<"wxLogin">();
  const page = params.location.replaceAll(" ", "%20");
  const [hasCookies, setHasCookies] = useState(false);
  const [loading, setLoading] = useState(true);
  const isOver = useRef(false);

  const prepare = useEffectEvent(async () => {
    const origin = /^\w+:\/\/[^/:]+(:\d*)?/.exec(page)?.[0] ?? "";
    await setCookie(origin, transferCookieByResponse(origin, params.cookie));
  });
  useEffect(() => {
    isOver.current = false;
    // If the cookies can't be set, the page just asks for a new sign-in.
    const open = () => setHasCookies(true);
    prepare().then(open, open);
    return () => {
      isOver.current = true;
      if (!mainStore.getState().login.token) forgetSignIn();
    };
  }, []);

  const fail = (code: string) => {
    if (isOver.current) return;
    isOver.current = true;
    showLoginFailure(code);
  };

  const refuse = (code: string, openId: string) => {
    loginApi.logout(openId).catch(() => undefined);
    fail(code);
  };

  const follow = ({ token, errorCode, openId }: LoginMessage) => {
    if (isOver.current || (!errorCode && token === undefined)) return;
    setLoading(false);
    if (errorCode) {
      if (errorCode === "COM0028") forgetCountry();
      refuse(errorCode, openId);
    } else if (token === undefined || token === "unusable") fail(noAnswer);
    else if (!traitsOf(token.consumer.country).logsInByWeChat)
      refuse("INVALID_COUNTRY", openId || token.consumer.openId);
    else {
      isOver.current = true;
      // This login brings no country of a phone number. A stored one belongs to somebody else.
      mainStore.dispatch(appActions.setUserPhoneCountry(null));
      const member = storeLogin(token);
      void loadDisabledFeatureList(member);
      const { wechatAccessToken, wechatOpenId } = params;
      saveGrant({ wechatAccessToken, wechatOpenId }).catch(() => {
        console.warn("The login at WeChat was not kept.");
      });
      if (member.tags === "Initialized") navigation.navigate("HomePage");
      else jumpPage(navigation, "Register");
    }
  };

  return (
    <View style={styles.page}>
      <WayBack />
      {hasCookies && (
        <WebView
          source={{ uri: page }}
          onLoadProgress={({ nativeEvent }) => {
            if (nativeEvent.progress === 1) setLoading(false);
          }}
          onMessage={({ nativeEvent }) => {
            const message = isTrustedPage(page, nativeEvent.url)
              ? readPageMessage(nativeEvent.data)
              : undefined;
            if (message) follow(toLoginMessage(message));
          }}
          onError={() => fail(noAnswer)}
          // The page itself may say why.
          onHttpError={({ nativeEvent }) =>
            console.warn("[WeChat] The page's status is", nativeEvent.statusCode)
          }
        />
      )}
      {loading && <Loading />}
    </View>
  );
}

/** Nobody has logged in. The next visitor must not find the sign-in that WeChat has brought. */
function forgetSignIn() {
  mainStore.dispatch(appActions.setQuillonIdCookie([]));
  void clearCookies();
}

const styles = StyleSheet.create({ page: { flex: 1 } });
