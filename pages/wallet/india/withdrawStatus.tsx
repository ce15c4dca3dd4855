import { Image, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import walletSuccess from "#/assets/images/wallet_success.png";
import { colors } from "#/common/looks/colors";
import { glyphLook } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { withdrawals } from "#/foundation/settings/withdrawals";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Outcome } from "#/foundation/widgets/outcome";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

/** After so many failures in a row the page advises to call the hotline, not to try again. */
const failuresForHotline = 3;

/** What became of a withdrawal. */
export function WithdrawStatus() {
  const { success } = useRouteParams<"withdrawStatus">();
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("wallet.title")} />
      {success === undefined ? <Unknown /> : success ? <Placed /> : <Failed />}
    </View>
  );
}

function Placed() {
  const navigation = useAppNavigation();
  return (
    <Outcome
      picture={<Image source={walletSuccess} style={styles.picture} />}
      headline={I18n.t("productReview.submitted")}
      text={I18n.t("withdraw.success")}
      next={[
        { text: I18n.t("withdraw.go_wallet"), onPress: () => navigation.navigate("wallet") },
        {
          text: I18n.t("withdraw.go_transactions"),
          onPress: () => navigation.navigate("transactions"),
        },
      ]}
      onGoHome={() => navigation.navigate("Home")}
    />
  );
}

/** For an order whose outcome is unknown: leads to the list that will show it, and doesn't advise to try again. */
function Unknown() {
  const navigation = useAppNavigation();
  return (
    <Outcome
      picture={<FailureMark />}
      headline={I18n.t("errorCode.unExceptionError")}
      next={[
        {
          text: I18n.t("withdraw.go_transactions"),
          onPress: () => navigation.navigate("transactions"),
        },
      ]}
    />
  );
}

const Failed = () => (
  <Outcome
    picture={<FailureMark />}
    headline={I18n.t("withdraw.withdraw_failed")}
    text={I18n.t(
      withdrawals.failedTime < failuresForHotline ? "withdraw.try_again" : "withdraw.call_hotline",
    )}
  />
);

const FailureMark = () => (
  <Text aria-hidden style={styles.failure}>
    {glyphs.errorFilled}
  </Text>
);

const styles = StyleSheet.create({
  picture: { width: 120, height: 120 },
  failure: { ...glyphLook(96), color: colors.danger },
});
