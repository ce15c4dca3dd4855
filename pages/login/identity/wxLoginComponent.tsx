import { useEffect, useEffectEvent } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook } from "#/common/looks/text";
import { useIsScreenFocused } from "#/common/overlays/layers";
import { failureName } from "#/common/store/savedRecord";
import { Text } from "#/common/widgets/text";
import { loginApi, type WechatLoginInfo } from "#/foundation/api/login";
import { showFailure } from "#/foundation/api/showFailure";
import { useReply } from "#/foundation/api/useReply";
import { dynamicToastInfo } from "#/foundation/feedback/toast";
import type { AppNavigation } from "#/foundation/navigation/useAppNavigation";
import { memberSession } from "#/foundation/session/memberSession";
import { weChatSettings } from "#/foundation/settings/appSettings";
import { LOGIN_CHANNEL } from "#/foundation/settings/constants";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";
import { device } from "#/platform/device";
import { random } from "#/platform/random";
import { weChat } from "#/platform/weChat";
import { WeChatError } from "#/platform/weChat/contract";

import { ConsentLine, useConsent } from "./consent";
import { loginPageLanguage } from "./loginPage";
import { LoginWay } from "./loginWay";
import { forgetGrant, validGrant } from "./weChatGrant";

interface WxLoginProps {
  navigation: Pick<AppNavigation, "navigate">;
  /** If false, only the space is kept. */
  show: boolean;
  /** The chosen country. */
  location: string;
  /** Turns the page's loading overlay on and off. */
  showFn: (loading: boolean) => void;
}

export function WxLoginComponent({ navigation, show, location, showFn }: WxLoginProps) {
  const consent = useConsent();
  const { send, end } = useReply({
    ask: (_press: void, signal) =>
      askForLogin(location, () => {
        if (!signal.aborted) showFn(true);
      }),
    onReply: (login) => {
      showFn(false);
      if (login) navigation.navigate("wxLogin", login);
    },
    onFailure: (failure) => {
      console.warn("[WeChat] The login ended", failureName(failure));
      showFn(false);
      forgetGrant();
      // Members who have refused in WeChat need no message.
      if (!(failure instanceof WeChatError)) showFailure(failure);
    },
  });

  const isFocused = useIsScreenFocused();
  const giveUp = useEffectEvent(() => {
    end();
    showFn(false);
  });
  // Leaving the page ends the request: a late answer would interrupt another login.
  useEffect(() => {
    if (!isFocused) giveUp();
  }, [isFocused]);

  const logIn = () => {
    mainStore.dispatch(appActions.setLoginChannel(LOGIN_CHANNEL.wxLogin));
    memberSession.prepare();
    // WeChat may never answer, so a new press replaces the one before.
    end();
    send();
  };

  if (!show) return <View style={styles.place} />;
  return (
    <View style={styles.place}>
      <LoginWay title={I18n.t("wxLoginComponents.loginTitle")}>
        <Pressable
          role="button"
          accessibilityLabel={I18n.t("wxLoginComponents.loginTitle")}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          onPress={() => consent.guard(logIn)}
        >
          <Text style={styles.glyph}>{glyphs.wechat}</Text>
        </Pressable>
        <ConsentLine consent={consent} text={I18n.t("wxLoginComponents.text1")} />
      </LoginWay>
    </View>
  );
}

/** WeChat returns this value with its answer. Another app can send an answer of its own, but can't guess the value. */
const question = random.uuid();

/** What the back end makes of the member's grant; undefined on a phone without WeChat. */
async function askForLogin(
  location: string,
  onAsking: () => void,
): Promise<WechatLoginInfo | undefined> {
  if (!(await weChat.register(weChatSettings.wxAppId, weChatSettings.universalUrl))) {
    dynamicToastInfo(I18n.t("wechat.install"));
    return undefined;
  }
  const known = await validGrant();
  const grant = known
    ? { wechatAccessToken: known.wechatAccessToken, wechatOpenId: known.wechatOpenId }
    : { code: (await weChat.authorize("snsapi_userinfo", question)).code };
  onAsking();
  const request = { ...grant, location, imei: device.product, language: loginPageLanguage() };
  const login = (await loginApi.getWechatLoginInfo(request)).data.data;
  if (!login?.location) throw new Error("The login by WeChat has no page.");
  return login;
}

const styles = StyleSheet.create({
  place: { width: "100%", minHeight: 130 },
  button: { width: 60, height: 54, alignSelf: "center", alignItems: "center" },
  pressed: { opacity: 0.6 },
  glyph: { ...glyphLook(50), color: colors.onDark },
});
