import { useEffect, useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import allAAbortFrame from "#/assets/images/allAAbortFrame.png";
import walletSuccess from "#/assets/images/wallet_success.png";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { rootNavigation } from "#/foundation/navigation/rootNavigation";
import { useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { memberSession } from "#/foundation/session/memberSession";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

/** Tells what came of a deletion, and ends the login when the account is going. */
export function Status() {
  const { success = false, title, renderButtons } = useRouteParams<"status">() ?? {};
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={title} hideBack />
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={success ? walletSuccess : allAAbortFrame} style={styles.picture} />
        {renderButtons}
        {success && <LogOff />}
      </ScrollView>
    </View>
  );
}

function LogOff() {
  const [secondsLeft, setSecondsLeft] = useState(5);
  useEffect(endLoginSoon, []);
  useEffect(() => {
    const clock = setInterval(() => setSecondsLeft((left) => Math.max(0, left - 1)), 1000);
    return () => clearInterval(clock);
  }, []);
  return (
    <View style={styles.box}>
      <Text style={styles.count}>{I18n.t("accountDeletion.logOff", { count: secondsLeft })}</Text>
    </View>
  );
}

const readingTimeMs = 4500;

/** Runs on when the member leaves the page: the account is gone, so the login has to end. */
function endLoginSoon(): void {
  const { id } = memberSession;
  setTimeout(() => {
    // The member may have logged out by hand, and somebody else in.
    if (memberSession.id !== id) return;
    memberSession.end("accountDeleted");
    rootNavigation.navigate("loginPage");
  }, readingTimeMs);
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingVertical: 40, gap: 24 },
  picture: { width: 120, height: 120, alignSelf: "center" },
  box: { marginHorizontal: 24, padding: 14, backgroundColor: colors.card },
  count: { ...looks.label, color: colors.quietText, textAlign: "center" },
});
