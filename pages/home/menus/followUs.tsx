import { Image, ScrollView, StyleSheet, View } from "react-native";

import buddyBackground from "#/assets/images/buddy/background.png";
import logo from "#/assets/images/logo.png";
import { colors } from "#/common/looks/colors";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { useReply } from "#/foundation/api/useReply";
import { loadCountryAttributes } from "#/foundation/member/countryAttributes";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { NoRows } from "#/foundation/widgets/noRows";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { Gradient } from "#/platform/gradient";
import { links } from "#/platform/links";
import { scaleSizeW } from "#/platform/screen";

import { type Channel, channelsOf } from "./channels";
import { MenuRow } from "./menuRow";

/** The tab with the maker's pages, hotline and e-mail in the member's country. */
export function FollowUs() {
  const navigation = useAppNavigation();
  const params = useRouteParams<"myBuddy">();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const {
    reply: attributes,
    isWaiting,
    failure,
    askAgain,
  } = useReply({ about: country, ask: loadCountryAttributes });

  const open = ({ event, opens, value }: Channel) => {
    if (event) onTrackEvent(event, { category: "myBuddy" });
    if (opens === "page" || opens === "makersPage")
      navigation.navigate("myBuddyView", { link: value, isMakers: opens === "makersPage" });
    else void reach(opens, value);
  };

  return (
    <View style={globalStyleSheet.container}>
      <ScrollView>
        <Gradient colors={[colors.bar, "#00629A"]} across>
          <TavikHeaderWithLogo />
          <TavikTitle
            title={I18n.t("buddy.title")}
            showBackground
            hideBack={!params?.showBack}
            backFunc={() => navigation.navigate("moreFunction")}
          />
          <Image source={logo} resizeMode="contain" style={styles.logo} />
          <Image source={buddyBackground} resizeMode="cover" style={styles.picture} />
        </Gradient>
        {channelsOf(country ?? "", attributes ?? {}).map((channel) => (
          <MenuRow
            key={channel.code}
            glyph={channel.glyph}
            title={I18n.t(channel.label)}
            onPress={() => open(channel)}
          />
        ))}
        {failure && <NoRows failure={failure} onRetry={askAgain} />}
      </ScrollView>
      {isWaiting && <Loading />}
    </View>
  );
}

async function reach(by: "dialer" | "mail", value: string): Promise<void> {
  try {
    const opened =
      by === "dialer" ? await links.dial(value.replace(/\s/g, "")) : await links.writeMail(value);
    if (!opened) console.warn(`The phone has no ${by}.`);
  } catch (failure) {
    console.warn(`The ${by} did not open.`, failure);
  }
}

const styles = StyleSheet.create({
  logo: { width: scaleSizeW(215), height: scaleSizeW(90), marginTop: 12, alignSelf: "center" },
  picture: { width: scaleSizeW(375), height: scaleSizeW(170) },
});
