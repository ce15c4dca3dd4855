import { Image, ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import walletSuccess from "../../../assets/images/wallet_success.png";
import { colors } from "../../../common/looks/colors";
import { glyphLook, looks } from "../../../common/looks/text";
import { Text } from "../../../common/widgets/text";
import { useAppNavigation, useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { session } from "../../../foundation/settings/session";
import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n, type TextKey } from "../../../foundation/text/I18n";
import { TavikTitle } from "../../../foundation/widgets/tavikTitle";
import { ButtonType, TouchableButton } from "../../../foundation/widgets/touchableButton";

/** From so many failed orders in a row on, trying again is no advice any more. */
const failuresForHotline = 3;

/** What became of a withdrawal. */
export function WithdrawStatus() {
  const { success } = useRouteParams<"withdrawStatus">();
  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("wallet.title")} />
      <ScrollView contentContainerStyle={styles.page}>
        {success === undefined ? <Unknown /> : success ? <Placed /> : <Failed />}
      </ScrollView>
    </View>
  );
}

function Placed() {
  const navigation = useAppNavigation();
  return (
    <>
      <Image source={walletSuccess} style={styles.picture} />
      <Text role="heading" style={styles.headline}>
        {I18n.t("productReview.submitted")}
      </Text>
      <Text style={styles.text}>{I18n.t("withdraw.success")}</Text>
      <TouchableButton
        text={I18n.t("withdraw.go_wallet")}
        onPress={() => navigation.navigate("wallet")}
      />
      <TouchableButton
        text={I18n.t("withdraw.go_transactions")}
        type={ButtonType.TRANSPARENT_WITH_BORDER}
        onPress={() => navigation.navigate("transactions")}
      />
      <Text role="link" style={styles.home} onPress={() => navigation.navigate("Home")}>
        {I18n.t("productReview.back_to_home")}
      </Text>
    </>
  );
}

const FailureHead = ({ text }: { text: TextKey }) => (
  <>
    <Text aria-hidden style={styles.failure}>
      {glyphs.errorFilled}
    </Text>
    <Text role="heading" style={styles.headline}>
      {I18n.t(text)}
    </Text>
  </>
);

/** The list tells what became of it, and nobody is asked to withdraw a second time. */
function Unknown() {
  const navigation = useAppNavigation();
  return (
    <>
      <FailureHead text="errorCode.unExceptionError" />
      <TouchableButton
        text={I18n.t("withdraw.go_transactions")}
        onPress={() => navigation.navigate("transactions")}
      />
    </>
  );
}

const Failed = () => (
  <>
    <FailureHead text="withdraw.withdraw_failed" />
    <Text style={styles.text}>
      {I18n.t(
        session.failedTime < failuresForHotline ? "withdraw.try_again" : "withdraw.call_hotline",
      )}
    </Text>
  </>
);

const styles = StyleSheet.create({
  page: { padding: 24, paddingTop: 40, gap: 16 },
  picture: { width: 120, height: 120, alignSelf: "center" },
  failure: { ...glyphLook(96), color: colors.danger, textAlign: "center" },
  headline: { ...looks.headline, textAlign: "center" },
  text: { ...looks.body, color: colors.quietText, textAlign: "center", marginBottom: 16 },
  home: { ...looks.body, ...looks.link, textAlign: "center", padding: 12 },
});
