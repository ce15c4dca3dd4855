import { useEffect, useState } from "react";
import { Image, Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import loginScan from "#/assets/images/login_scan.png";
import { colors } from "#/common/looks/colors";
import { colorCodes } from "#/common/looks/palettes";
import { glyphLook, looks, textSize } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { PageTitle } from "#/common/widgets/pageTitle";
import { Text } from "#/common/widgets/text";
import { ConnectivityIcon } from "#/connectivity-module";
import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { clearCookies } from "#/foundation/identity/cookies";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { run } from "#/foundation/registration/run";
import { memberSession } from "#/foundation/session/memberSession";
import { useLoginId } from "#/foundation/session/useLoginId";
import { appSettings } from "#/foundation/settings/appSettings";
import { LOGIN_CHANNEL } from "#/foundation/settings/constants";
import { traitsOf } from "#/foundation/settings/countries";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch, useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";
import { CameraIcon } from "#/foundation/widgets/icons";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { Gradient } from "#/platform/gradient";
import { scaleSizeH } from "#/platform/screen";
import { weChat } from "#/platform/weChat";

import { SocialLogin } from "../identity/socialLogin";
import { WxLoginComponent } from "../identity/wxLoginComponent";
import { firstConsent } from "./firstConsent";
import { LandingDialogs } from "./landingDialogs";
import { LanguageChoice } from "./languageChoice";
import { useCountry } from "./useCountry";
import { useLoginNotice } from "./useLoginNotice";
import { countViews } from "./viewCounting";

const { currentEnv, isChinaApp } = appSettings;

/**
 * What visitors see before they log in: their country and language, and the ways in. A login that is refused leads back
 * to the open page, for which everything has to be asked again.
 */
export const LandingPage = () => <Landing key={useLoginId()} />;

function Landing() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const offersTools = useAppSelector(({ login }) => login.connectShow);
  // A new language has to render all texts again.
  const language = useAppSelector(({ common }) => common.appLanguage) || I18n.locale;
  const [consent, setConsent] = useState(firstConsent.held);
  const notice = useLoginNotice();
  const [showsEnvironment, setShowsEnvironment] = useState(
    currentEnv.env === "local" || currentEnv.env === "dev",
  );

  const country = useCountry((code, isNew) => void notice.showIfNew(code, isNew));
  const { keptLoginService, leavesLoginCookies, logsInByWeChat, hasNoSocialLogin } = traitsOf(
    country.code,
  );
  const canLogIn = !isChinaApp || consent === "given";

  useEffect(countViews, []);

  useEffect(() => {
    void firstConsent.read().then(setConsent);
  }, []);

  useEffect(() => navigation.addListener("blur", () => memberSession.prepare()), [navigation]);

  const login = async () => {
    onTrackEvent(eventNameObject.login_with_my_tavik_id, { category: eventCategoryObject.login });
    if (!leavesLoginCookies) {
      // Otherwise the identity service would take the visitor for the last member.
      await clearCookies();
    }
    dispatch(appActions.setLoginChannel(LOGIN_CHANNEL.normalLogin));
    // Else the login would lead to a tool that was scanned before.
    run.over();
    navigation.navigate("webviewPage", { country: country.code });
  };

  const languages = <LanguageChoice language={language} onChange={country.forgetName} />;
  return (
    <Gradient colors={gradient} across style={styles.page}>
      <View style={styles.header}>
        <TavikHeaderWithLogo logo />
        {languages}
      </View>

      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <Greeting
          onLongPress={() => {
            if (currentEnv.env === "uat") setShowsEnvironment(true);
          }}
        />
        <ScanButton />
        <View style={styles.actions}>
          <TouchableOpacity
            role="button"
            disabled={!canLogIn}
            style={[
              styles.button,
              styles.login,
              consent === "missing" && !canLogIn && styles.waiting,
            ]}
            onPress={() => void login()}
          >
            <AdjustLabel text={I18n.t("login.login_button")} style={styles.loginLabel} />
          </TouchableOpacity>
          {!keptLoginService && (
            <Pressable role="button" style={styles.notice} onPress={notice.open}>
              <Text style={styles.noticeMark}>{glyphs.notice}</Text>
              <Text style={styles.noticeLabel}>{I18n.t("binding.notice.title")}</Text>
            </Pressable>
          )}
          {offersTools && <ToolsButton />}
        </View>

        {logsInByWeChat && weChat.isReachable && (
          <WxLoginComponent
            navigation={navigation}
            show={consent !== "missing"}
            location="CN"
            showFn={country.setIsLoading}
          />
        )}
        {!hasNoSocialLogin && <SocialLogin navigation={navigation} country={country.code} />}

        <AdjustLabel text={I18n.t("footer.brand")} style={styles.brand} />
      </ScrollView>

      {country.isLoading && <Loading />}
      <LandingDialogs
        country={country}
        languages={languages}
        consent={consent}
        onAgree={() => {
          setConsent("given");
          firstConsent.give();
        }}
        showsEnvironment={showsEnvironment}
        onEnvironmentRead={() => setShowsEnvironment(false)}
        notice={notice}
      />
    </Gradient>
  );
}

/** A long press on the picture shows testers the environment. */
const Greeting = ({ onLongPress }: { onLongPress: () => void }) => (
  <View style={styles.title}>
    <Pressable tabIndex={-1} onLongPress={onLongPress}>
      <Image source={loginScan} style={styles.picture} />
    </Pressable>
    <PageTitle
      title={`${I18n.t("login.login_welcome_1")} ${I18n.t("login.login_welcome_2")}`}
      style={styles.greeting}
    >
      <Text style={styles.welcome}>{I18n.t("login.login_welcome_1")}</Text>
      <Text style={styles.name}>{I18n.t("login.login_welcome_2")}</Text>
    </PageTitle>
  </View>
);

function ScanButton() {
  const navigation = useAppNavigation();
  const scan = () => {
    onTrackEvent(eventNameObject.scan_for_antifake, { category: eventCategoryObject.login });
    run.over();
    navigation.push("scan", { origin: "login" });
  };
  return (
    <TouchableOpacity role="button" style={styles.scan} onPress={whenFocused(navigation, scan)}>
      <CameraIcon fill={colors.onDark} width={camera} height={camera} />
      <Text style={styles.hint}>{I18n.t("login.scan_tips")}</Text>
    </TouchableOpacity>
  );
}

function ToolsButton() {
  const navigation = useAppNavigation();
  return (
    <TouchableOpacity
      role="button"
      style={[styles.button, styles.outlined]}
      onPress={() => navigation.navigate("connectivity", { allowBack: true, allowLogin: true })}
    >
      <ConnectivityIcon width={22} height={22} color={colors.onDark} />
      <Text style={styles.toolsLabel}>{I18n.t("login.connected_tools")}</Text>
    </TouchableOpacity>
  );
}

const gradient = [colorCodes.A, colorCodes.C] as const;

const camera = scaleSizeH(68);
const picture = scaleSizeH(85);

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { zIndex: 1 },
  content: {
    flexGrow: 1,
    width: "100%",
    maxWidth: 420,
    alignSelf: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
    paddingTop: scaleSizeH(36),
    paddingBottom: scaleSizeH(16),
    gap: scaleSizeH(16),
  },
  title: { flexDirection: "row", alignItems: "center", gap: 16 },
  picture: { width: picture, height: picture },
  greeting: { flex: 1 },
  welcome: { ...looks.body, color: colors.onDark },
  name: { ...looks.title, color: colors.onDark },
  scan: { alignSelf: "center", alignItems: "center", gap: 6 },
  hint: { ...looks.label, color: colors.onDark, textAlign: "center" },
  actions: { gap: 10 },
  button: {
    height: Math.max(44, scaleSizeH(50)),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    paddingHorizontal: 16,
  },
  login: { backgroundColor: colors.ground },
  waiting: { opacity: 0.45 },
  loginLabel: { ...looks.label, ...looks.bold, color: colors.primary, letterSpacing: 0.3 },
  outlined: { borderWidth: 1, borderColor: colors.onDark },
  toolsLabel: { ...looks.label, ...looks.bold, color: colors.onDark },
  notice: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
  },
  noticeMark: { ...glyphLook(16), color: colors.onDark },
  noticeLabel: { ...looks.hint, color: colors.onDark, textDecorationLine: "underline" },
  brand: { fontSize: textSize(10), color: colors.onDark, opacity: 0.7, textAlign: "center" },
});
