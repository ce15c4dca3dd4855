import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { margin, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import type { WorkSplit } from "./distributions";
import { Legend } from "./legend";

const texts = "toolDetail.informationDetail.usageInfoDetail.usageDistribution";

/** How much of a hammer's work was chiselling, and how much drilling. */
export const WorkSplitChart = ({ split }: { split: WorkSplit }) => (
  <>
    <Legend
      isWide
      items={[
        ["tavikTurquoise70", tc(`${texts}.chiselling`)],
        ["tavikBlue80", tc(`${texts}.drilling`)],
      ]}
    />
    <View style={styles.bars}>
      <SplitBar title={tc(`${texts}.runtime`)} drilling={split.drillingRuntime} />
      <SplitBar title={tc(`${texts}.switching`)} drilling={split.drillingSwitching} />
      <View style={styles.footer}>
        <Text style={styles.chiselling}>{split.chisellingCycles}</Text>
        <Text style={styles.drilling}>{split.drillingCycles}</Text>
      </View>
    </View>
  </>
);

/** `drilling` in percent. */
function SplitBar({ title, drilling }: { title: string; drilling: number }) {
  const chiselling = 100 - drilling;
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.bar}>
        <View style={[styles.part, { width: `${chiselling}%` }]} />
        <Text style={TrlonTextStyles.regular.normal}>{chiselling > 0 && `${chiselling}%`}</Text>
        <Text style={TrlonTextStyles.regular.normal}>{drilling > 0 && `${drilling}%`}</Text>
      </View>
    </View>
  );
}

const { lightGray, tavikBlue80, tavikTurquoise70 } = ConnectivityColors;
const between = { flexDirection: "row", justifyContent: "space-between" } as const;

const styles = StyleSheet.create({
  bars: { gap: margin.small, paddingTop: padding.xxlarge, padding: padding.normal },
  title: { ...TrlonTextStyles.regular.small, color: lightGray },
  bar: {
    ...between,
    alignItems: "center",
    height: scaleSizeW(40),
    paddingHorizontal: scaleSizeW(6),
    backgroundColor: tavikBlue80,
  },
  part: {
    position: "absolute",
    left: 0,
    top: 0,
    bottom: 0,
    backgroundColor: tavikTurquoise70,
  },
  footer: between,
  chiselling: { ...TrlonTextStyles.regular.large, color: tavikTurquoise70 },
  drilling: { ...TrlonTextStyles.regular.large, color: tavikBlue80 },
});
