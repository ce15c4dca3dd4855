import { memo } from "react";
import { StyleSheet, type TextStyle, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

import { I18n } from "../text/I18n";

export interface Coloured {
  text: string;
  color: string;
}

/** A change of the member's points or cash, ready to show. */
export interface HistoryEntry {
  title: string;
  /** The date, who was involved, and the reason. */
  facts: readonly string[];
  status?: Coloured;
  /** Struck through when it was refused. */
  amount: Coloured & { isStruck?: boolean };
}

interface HistoryRowProps extends HistoryEntry {
  amountLook?: TextStyle;
}

/** Memoised, since long lists would render every row again. */
export const HistoryRow = memo(function HistoryRow(props: HistoryRowProps) {
  const { title, facts, status, amount, amountLook = styles.points } = props;
  return (
    <View style={styles.row}>
      <View style={styles.facts}>
        <Text style={styles.title}>{title}</Text>
        {facts.map((fact) => (
          <Text key={fact} style={styles.fact}>
            {fact}
          </Text>
        ))}
        {status && (
          <Text style={styles.fact}>
            {I18n.t("withdraw.status")}
            <Text style={{ color: status.color }}>{status.text}</Text>
          </Text>
        )}
      </View>
      <Text
        style={[
          amountLook,
          styles.amount,
          { color: amount.color },
          amount.isStruck && styles.struck,
        ]}
      >
        {amount.text}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    ...lines.below,
    flexDirection: "row",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  facts: { flex: 1, gap: 2 },
  title: { ...looks.body, ...looks.medium },
  fact: { ...looks.hint, color: colors.quietText },
  points: { ...looks.body, ...looks.medium },
  amount: { alignSelf: "center" },
  struck: { textDecorationLine: "line-through", textDecorationColor: colors.text },
});
