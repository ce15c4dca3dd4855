import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";

export interface Step {
  name: string;
  /** 1: done or under way, 0: still to come or left out. */
  flag: 0 | 1;
}

interface StepsProps {
  steps: readonly Step[];
  /** Counted from 0. */
  currentStep: number;
}

/** The numbered circles at the top of the registration's screens. */
export const Steps = memo(function Steps({ steps, currentStep }: StepsProps) {
  return (
    <View style={styles.row}>
      {steps.map(({ name, flag }, at) => (
        <View key={name} accessible {...(at === currentStep && current)} style={styles.step}>
          <View style={styles.line}>
            <Half drawn={at > 0} reached={currentStep >= at} />
            <Half drawn={at < steps.length - 1} reached={currentStep > at} />
          </View>
          <View
            style={[styles.circle, { backgroundColor: flag === 1 ? colors.accent : colors.off }]}
          >
            <Text style={styles.number}>{at + 1}</Text>
          </View>
          <Text style={[styles.name, { color: flag === 1 ? colors.accent : colors.faintText }]}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
});

/** What browsers and phones need to tell the current step from the others. */
const current = { "aria-current": "step", accessibilityState: { selected: true } } as const;

/** The way to the next circle: each step draws its own two halves. */
const Half = ({ drawn, reached }: { drawn: boolean; reached: boolean }) => (
  <View style={[styles.half, drawn && (reached ? styles.reached : styles.ahead)]} />
);

const diameter = 24;

const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingVertical: 12 },
  step: { flex: 1, alignItems: "center" },
  line: {
    position: "absolute",
    top: (diameter - 3) / 2,
    width: "100%",
    height: 3,
    flexDirection: "row",
  },
  half: { flex: 1 },
  reached: { backgroundColor: colors.accent },
  ahead: { backgroundColor: colors.frame },
  circle: {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  number: { ...looks.label, ...looks.bold, color: colors.onDark },
  name: { ...looks.hint, marginTop: 4, paddingHorizontal: 4, textAlign: "center" },
});
