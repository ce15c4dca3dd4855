import { useEffect } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { AppNavigation } from "#/foundation/navigation/useAppNavigation";
import { LOGIN_CHANNEL } from "#/foundation/settings/constants";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";
import { device } from "#/platform/device";

import { ConsentLine, useConsent } from "./consent";
import { LoginWay } from "./loginWay";

const { apple, google, facebook } = LOGIN_CHANNEL.socialLogin;
const channels = [
  { channel: apple, name: "Apple", glyph: glyphs.apple },
  { channel: google, name: "Google", glyph: glyphs.google },
  { channel: facebook, name: "Facebook", glyph: glyphs.facebook },
] as const;

interface SocialLoginProps {
  navigation: Pick<AppNavigation, "navigate">;
  /** The chosen one. */
  country?: string;
}

export function SocialLogin({ navigation, country }: SocialLoginProps) {
  const consent = useConsent();
  useEffect(() => void keepUserAgent(), []);

  const logIn = (channel: (typeof channels)[number]["channel"]) => {
    mainStore.dispatch(appActions.setLoginChannel(channel));
    navigation.navigate("webviewPage", { country, socialLoginChannel: channel });
  };

  return (
    <LoginWay title={I18n.t("socialLoginComponents.loginTitle")}>
      <View style={styles.channels}>
        {channels.map(({ channel, name, glyph }) => (
          <Pressable
            key={channel}
            role="button"
            accessibilityLabel={name}
            style={({ pressed }) => [styles.channel, pressed && styles.pressed]}
            onPress={() => consent.guard(() => logIn(channel))}
          >
            <Text style={styles.glyph}>{glyph}</Text>
          </Pressable>
        ))}
      </View>
      <ConsentLine consent={consent} text={I18n.t("socialLoginComponents.text1")} from="login" />
    </LoginWay>
  );
}

async function keepUserAgent(): Promise<void> {
  const agent = (await device.webUserAgent().catch(() => null)) ?? "";
  const known = /AppleWebKit.*/.exec(agent)?.[0] ?? usualUserAgent;
  mainStore.dispatch(appActions.setUserAgent(known));
}

const usualUserAgent = "AppleWebKit/602.1.50 (KHTML, like Gecko) CriOS/56.0.2924.75";

const styles = StyleSheet.create({
  channels: { flexDirection: "row", justifyContent: "center", gap: 29 },
  channel: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: 0.6 },
  glyph: { ...glyphLook(38, "iconfont"), color: colors.onDark },
});
