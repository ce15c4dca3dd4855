import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { useBackAction } from "#/common/navigation/useBackAction";
import { ErrorBoundary } from "#/common/widgets/errorBoundary";
import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { checkProfile } from "#/foundation/member/profile";
import type { RouteName } from "#/foundation/navigation/routeParams";
import { preloadWaysOn } from "#/foundation/navigation/screens";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { showHint } from "#/foundation/overlays/showHint";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch, useAppSelector } from "#/foundation/store/hooks";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { back } from "#/platform/back";
import { Gradient } from "#/platform/gradient";
import { scaleSizeW } from "#/platform/screen";

import { StartupPopups } from "../popups/startupPopups";
import { Banner } from "./banner";
import { FeatureGrid } from "./featureGrid";
import { HomeData } from "./homeData";
import { RegisterTools } from "./registerTools";
import { tilesOf } from "./tiles";

/** The tab on which members arrive. */
export function Home() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  // After a logout there is no member until the login page has opened.
  return <View style={styles.page}>{member && <HomeOf member={member} />}</View>;
}

function HomeOf({ member }: { member: ConsumerInfo }) {
  const navigation = useAppNavigation();
  const params = useRouteParams<"Home">();
  const membership = useAppSelector(({ login }) => login.membershipInfo);
  const banners = useAppSelector(({ banner }) => banner.bannerList);
  useWaysOn(member.country);
  useFocusMark();
  useOpenedMessage();
  useLeaveOnSecondPress();

  const openProfile = useCallback(() => {
    onTrackEvent(eventNameObject.profile, { category: eventCategoryObject.homePage });
    navigation.navigate("profile");
  }, [navigation]);

  return (
    <>
      <HomeData member={member} />
      <TavikHeaderWithLogo
        user
        logo
        title={I18n.t("bottomTabNavigator.home")}
        // Private members have no rate, since they have nothing to complete.
        complete={(checkProfile(member).rate ?? 100) === 100}
        avatarUrl={member.avatarUrl}
        membershipInfo={membership}
        onPress={openProfile}
      />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Gradient colors={["#00629A", colors.bar]} style={styles.banners}>
          {banners.length > 0 && <Banner key={banners.length} source={banners} />}
        </Gradient>
        <RegisterTools country={member.country} />
        <FeatureGrid country={member.country} />
      </ScrollView>
      <ErrorBoundary>
        <StartupPopups member={member} points={params?.point} />
      </ErrorBoundary>
    </>
  );
}

/** Pages to preload beside those of the tiles, the likeliest first. */
const waysOn: readonly RouteName[] = [
  "scan",
  "profile",
  "register",
  "addNonTavikTools",
  "bannerDetail",
  "messageContent",
];

/** Preloads the pages that a press can open from here. */
function useWaysOn(country: string) {
  useEffect(() => {
    const tiles = tilesOf(country).map(({ feature }) => feature);
    return preloadWaysOn([...waysOn, ...tiles]);
  }, [country]);
}

/** Tells the store whether this page is in front: notices of maintenance appear only here. */
function useFocusMark() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(appActions.setMainHomePageRoutePath(true));
      return () => {
        dispatch(appActions.setMainHomePageRoutePath(false));
      };
    }, [dispatch]),
  );
}

/** Leads on to the message whose notification has opened the app. */
function useOpenedMessage() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const message = useAppSelector(({ login }) => login.notificationMessage);
  useEffect(() => {
    if (!message) return;
    const timer = setTimeout(() => {
      const id = message.id ?? "";
      if (id !== "") navigation.navigate("messageContent", { id });
      else navigation.navigate("message");
      dispatch(appActions.setNotificationMessage(null));
    }, 500);
    return () => clearTimeout(timer);
  }, [dispatch, navigation, message]);
}

/** The first press of the back key only warns; a second one soon after closes the app. Other ways back never do. */
function useLeaveOnSecondPress() {
  const warned = useRef(-Infinity);
  const warn = () => {
    const now = performance.now();
    if (now - warned.current < 2000) return false;
    warned.current = now;
    showHint(I18n.t("home.backClick"));
    return true;
  };
  useBackAction(back.press ? undefined : warn);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bar },
  content: { flexGrow: 1 },
  // Keeps its height while there are no advertisements.
  banners: { width: "100%", height: scaleSizeW(300) },
});
