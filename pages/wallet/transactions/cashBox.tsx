import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "../../../common/looks/colors";
import { lines } from "../../../common/looks/lines";
import { looks } from "../../../common/looks/text";
import { Text } from "../../../common/widgets/text";
import { I18n } from "../../../foundation/text/I18n";
import type { CashEntry } from "./cashEntry";

/** Long lists draw it again only when it changes. */
export const CashBox = memo(function CashBox({ entry }: { entry: CashEntry }) {
  const { title, time, product, payment, userName, channel, status, amount } = entry;
  const facts = [
    `${I18n.t("pointDetail.time")}${time}`,
    product && `${I18n.t("pointDetail.product")}:${product}`,
    payment && `${I18n.t("withdraw.payment")}${payment}`,
    `${I18n.t("userRegistration.user_name")}: ${userName}`,
    channel,
  ];
  return (
    <View style={styles.box}>
      <View style={styles.facts}>
        <Text style={styles.title}>{title}</Text>
        {facts.filter(Boolean).map((fact) => (
          <Text key={fact} style={styles.fact}>
            {fact}
          </Text>
        ))}
        <Text style={styles.fact}>
          {I18n.t("withdraw.status")}
          <Text style={{ color: status.color }}>{status.text}</Text>
        </Text>
      </View>
      <Text style={[styles.amount, { color: amount.color }]}>{amount.text}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    ...lines.below,
    flexDirection: "row",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  facts: { flex: 1, gap: 2 },
  title: { ...looks.body, ...looks.medium },
  fact: { ...looks.hint, color: colors.quietText },
  amount: { ...looks.heading, alignSelf: "center" },
});
