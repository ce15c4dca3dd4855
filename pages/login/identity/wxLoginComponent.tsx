import { useRef } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { replyOf } from "../../../foundation/api/http";
import { loginApi, type WechatLoginInfo } from "../../../foundation/api/login";
import { getDeviceInfo } from "../../../foundation/device/device";
import { dynamicToastInfo } from "../../../foundation/feedback/toast";
import type { AppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { LOGIN_CHANNEL } from "../../../foundation/settings/constants";
import { session } from "../../../foundation/settings/session";
import { weChatSettings } from "../../../foundation/settings/appSettings";
import { appActions } from "../../../foundation/store/actions";
import { mainStore } from "../../../foundation/store/mainStore";
import { colors } from "../../../common/looks/colors";
import { glyphLook } from "../../../common/looks/text";
import { failureText } from "../../../foundation/text/errorCodes";
import { I18n } from "../../../foundation/text/I18n";
import { Text } from "../../../common/widgets/text";
import { weChat } from "../../../platform/weChat";
import { WeChatError } from "../../../platform/weChat/contract";
import { ConsentLine, useConsent } from "./consent";
import { loginPageLanguage } from "./loginPage";
import { LoginWay } from "./loginWay";
import { forgetGrant, validGrant } from "./weChatGrant";

interface WxLoginProps {
  navigation: Pick<AppNavigation, "isFocused" | "navigate">;
  /** Off, only the block's place is kept. */
  show: boolean;
  /** The chosen country. */
  location: string;
  /** Turns the page's loading overlay on and off. */
  showFn: (loading: boolean) => void;
}

export function WxLoginComponent({ navigation, show, location, showFn }: WxLoginProps) {
  const consent = useConsent();
  // WeChat may never answer, so a new press takes the place of the one before.
  const newest = useRef(0);

  const logIn = async () => {
    const mine = ++newest.current;
    mainStore.dispatch(appActions.setLoginChannel(LOGIN_CHANNEL.wxLogin));
    session.logoutByOthers = false;
    try {
      const login = await askForLogin(location, () => mine === newest.current && showFn(true));
      if (login && mine === newest.current && navigation.isFocused())
        navigation.navigate("wxLogin", login);
    } catch (failure: unknown) {
      console.warn("[WeChat] The login ended", failure instanceof Error ? failure.name : "");
      if (mine !== newest.current) return;
      forgetGrant();
      // Members know themselves that they refused.
      if (!(failure instanceof WeChatError))
        dynamicToastInfo(failureText({ response: replyOf(failure) }), 2);
    } finally {
      if (mine === newest.current) showFn(false);
    }
  };

  if (!show) return <View style={styles.place} />;
  return (
    <View style={styles.place}>
      <LoginWay title={I18n.t("wxLoginComponents.loginTitle")}>
        <Pressable
          role="button"
          accessibilityLabel={I18n.t("wxLoginComponents.loginTitle")}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          onPress={() => consent.guard(() => void logIn())}
        >
          <Text style={styles.glyph}>{glyphs.wechat}</Text>
        </Pressable>
        <ConsentLine consent={consent} text={I18n.t("wxLoginComponents.text1")} />
      </LoginWay>
    </View>
  );
}

/** What the back end makes of the member's grant; undefined on a phone without WeChat. */
async function askForLogin(
  location: string,
  onAsking: () => void,
): Promise<WechatLoginInfo | undefined> {
  await weChat.register(weChatSettings.wxAppId, weChatSettings.universalUrl);
  if (!(await weChat.isInstalled())) {
    dynamicToastInfo(I18n.t("wechat.install"));
    return undefined;
  }
  const known = await validGrant();
  const grant = known
    ? { wechatAccessToken: known.wechatAccessToken, wechatOpenId: known.wechatOpenId }
    : { code: (await weChat.authorize("snsapi_userinfo", "wechat_sdk")).code };
  onAsking();
  const { imei } = await getDeviceInfo();
  const request = { ...grant, location, imei, language: loginPageLanguage() };
  return (await loginApi.getWechatLoginInfo(request)).data.data;
}

const styles = StyleSheet.create({
  place: { width: "100%", minHeight: 130 },
  button: { width: 60, height: 54, alignSelf: "center", alignItems: "center" },
  pressed: { opacity: 0.6 },
  glyph: { ...glyphLook(50), color: colors.onDark },
});
