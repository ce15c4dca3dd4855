import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

import { showWheelPicker } from "../overlays/wheelPicker";
import { I18n } from "../text/I18n";

export interface HistoryChoice {
  /** A key of `types`; "" before one is chosen. */
  type: string;
  year: number;
  /** 0 to 11. */
  month: number;
  /** Whatever the month. */
  isAllTime?: boolean;
}

/** All types, up to the current month. */
export function firstChoice(type = ""): HistoryChoice {
  const today = new Date();
  return { type, year: today.getFullYear(), month: today.getMonth() };
}

interface HistoryFilterProps {
  /** Names by key. */
  types: Readonly<Record<string, string>>;
  /** Above the wheel of types, and in place of the type until one is chosen. */
  title: string;
  choice: HistoryChoice;
  /** Offers all time beside the months. */
  hasAllTime?: boolean;
  onChoose: (change: Partial<HistoryChoice>) => void;
}

const yearsToChoose = 100;

/** Selects the type of entries in a history, and the last month. */
export function HistoryFilter(props: HistoryFilterProps) {
  const { types, title, choice, hasAllTime = false, onChoose } = props;

  const [thisYear] = useState(() => new Date().getFullYear());
  const { type, year, month, isAllTime = false } = choice;
  const months = I18n.t("pointDetail.months");
  const chooseType = () => {
    const keys = Object.keys(types);
    showWheelPicker({
      title,
      columns: [Object.values(types)],
      chosen: [keys.indexOf(type)],
      onConfirm: ([at = 0]) => onChoose({ type: keys[at] }),
    });
  };
  const chooseMonth = () => {
    const years = Array.from({ length: yearsToChoose }, (_, ago) => String(thisYear - ago));
    const before = hasAllTime ? ["All"] : [];
    showWheelPicker({
      title: I18n.t("pointDetail.select_date"),
      columns: [[...before, ...years], months],
      chosen: [isAllTime ? 0 : before.length + thisYear - year, month],
      onConfirm: ([at = 0, chosen = 0]) => {
        const ago = at - before.length;
        onChoose(
          ago < 0 ? { isAllTime: true } : { isAllTime: false, year: thisYear - ago, month: chosen },
        );
      },
    });
  };
  return (
    <View style={styles.bar}>
      <Selector text={types[type] ?? title} onPress={chooseType} />
      <Selector
        text={isAllTime ? I18n.t("giftAndRedeem.reddmViewAll") : `${months[month]}, ${year}`}
        onPress={chooseMonth}
      />
    </View>
  );
}

const Selector = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.selector} onPress={onPress}>
    <Text style={styles.chosen}>{text}</Text>
    <Text aria-hidden style={styles.dropDown}>
      {glyphs.down}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    ...lines.below,
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    gap: 16,
  },
  selector: {
    flexShrink: 1,
    minWidth: 48,
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
  },
  chosen: { ...looks.body, flexShrink: 1, color: colors.primary },
  dropDown: { ...glyphLook(14), color: colors.primary },
});
