import { ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { clauseText } from "#/foundation/api/terms";
import { allOf, useReply } from "#/foundation/api/useReply";
import { walletApi } from "#/foundation/api/wallet";
import { preventDoubleClick } from "#/foundation/feedback/clickGuard";
import { useMemberTraits } from "#/foundation/member/traits";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { turnToMiniProgram } from "#/foundation/weChat/miniProgram";
import { Button } from "#/foundation/widgets/button";
import { FailedRest } from "#/foundation/widgets/noRows";
import { ServerPage } from "#/foundation/widgets/serverPage";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { Gradient } from "#/platform/gradient";
import { weChat } from "#/platform/weChat";

import { cashAmount } from "../cashAmount";

/** What a member has earned in red packets, which WeChat pays out. */
export function ChinaWallet() {
  const navigation = useAppNavigation();
  const { paysByWeChat } = useMemberTraits();
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");
  const told = { failureText: I18n.t("errorCode.unExceptionError"), failureSeconds: 3 };
  const policy = useReply({
    about: { clause: 10, country },
    ask: clauseText,
    ...told,
  });
  const total = useReply({
    about: country,
    // A member without any cash has no figure.
    ask: async () => (await walletApi.cashSummary()).data.data ?? 0,
    ...told,
  });
  const { failure, tryAgain } = allOf(total, policy);

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle
        title={I18n.t("wallet.title")}
        transactions={I18n.t("chinaWallet.flowRecords")}
        transactionsAction={() => navigation.navigate("transactions")}
      />
      <ScrollView>
        <Gradient across colors={[colors.primary, colors.accent]} style={styles.card}>
          <View style={styles.total}>
            <Text style={styles.caption}>{I18n.t("chinaWallet.profit")}</Text>
            <AdjustLabel text={cashAmount(total.reply, country)} style={styles.amount} />
          </View>
          <View style={styles.pill}>
            <Text aria-hidden style={styles.info}>
              {glyphs.infoCircle}
            </Text>
            <Button
              text={I18n.t("chinaWallet.profitInstruction")}
              style={styles.policy}
              textStyle={styles.policyText}
              onPress={() => navigation.navigate("cashPolicy")}
            />
          </View>
        </Gradient>
        {paysByWeChat && weChat.isReachable && (
          <View style={styles.miniProgram}>
            <Text style={styles.miniProgramName}>
              <Text style={styles.weChat}>{glyphs.miniProgram}</Text> {I18n.t("chinaWallet.MP")}
            </Text>
            <Button
              text={I18n.t("chinaWallet.clickTo")}
              style={styles.go}
              onPress={() => void preventDoubleClick(turnToMiniProgram)}
            />
          </View>
        )}
        {/* Above the policy, whose height is known only once it has loaded: the button would move under the finger. */}
        {failure && <FailedRest failure={failure} onRetry={tryAgain} />}
        {policy.reply ? <ServerPage html={policy.reply} isWhole /> : null}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: 16,
    padding: 16,
    borderRadius: 8,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
  },
  total: { flex: 1, gap: 4 },
  caption: { ...looks.label, color: colors.onDark },
  amount: { ...looks.headline, color: colors.onDark },
  pill: {
    maxWidth: "55%",
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 12,
    borderRadius: 24,
    backgroundColor: colors.ground,
  },
  info: { ...glyphLook(16), color: colors.primary },
  policy: { flexShrink: 1, paddingHorizontal: 8, backgroundColor: "transparent" },
  policyText: { ...looks.label, color: colors.primary },
  miniProgram: {
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 8,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    backgroundColor: colors.card,
  },
  miniProgramName: { ...looks.body, flex: 1 },
  weChat: { ...glyphLook(22, "iconfont"), color: colors.success },
  go: { minWidth: 72, borderRadius: 4 },
});
