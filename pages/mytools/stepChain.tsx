import type { ReactNode } from "react";
import { StyleSheet, type TextStyle, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { colorScale } from "#/common/looks/palettes";
import { glyphLook, looks, textSize } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import type { RepairStep } from "./repairs";

interface StepChainProps {
  /** From the top to the bottom. The first one is where things stand. */
  steps: readonly RepairStep[];
  size?: keyof typeof sizes;
  /** To the left of the circles, in the measure of the design. */
  spacing?: number;
  activeColor: string;
  inactiveColor: string;
  /** What stands beside a step's circle. */
  children: (step: RepairStep, look: TextStyle) => ReactNode;
}

const sizes = { small: { circle: 22, line: 1.6 }, middle: { circle: 26, line: 1.8 } };

/** How far a repair is: circles on a line that goes on above and below them, with a text beside each. */
export function StepChain(props: StepChainProps) {
  const { steps, size = "small", spacing = 10, activeColor, inactiveColor, children } = props;
  const column = scaleSizeW(sizes[size].circle);
  const circle = 0.6 * column;
  const line = scaleSizeW(sizes[size].line);
  return steps.map((step, at) => {
    const isActive = at === 0;
    return (
      <View key={step.key} style={styles.step}>
        <View style={[styles.column, { width: column, marginLeft: scaleSizeW(spacing) }]}>
          <View style={[styles.line, { width: line, left: (column - line) / 2 }]} />
          <View
            style={[
              styles.circle,
              { width: circle, height: circle, borderRadius: circle / 2 },
              isActive && { backgroundColor: activeColor },
            ]}
          >
            {isActive ? (
              <View
                style={[
                  styles.dot,
                  { width: 0.4 * circle, height: 0.4 * circle, borderRadius: 0.2 * circle },
                ]}
              />
            ) : (
              <Text style={[styles.check, { fontSize: 0.8 * circle, lineHeight: circle }]}>
                {glyphs.check}
              </Text>
            )}
          </View>
        </View>
        <View style={styles.text}>
          {children(step, { ...styles.words, color: isActive ? activeColor : inactiveColor })}
        </View>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  step: { flexDirection: "row" },
  column: { marginRight: scaleSizeW(10), alignItems: "center", justifyContent: "center" },
  line: { position: "absolute", top: 0, bottom: 0, backgroundColor: colorScale.TAVIK_GRAY_70 },
  circle: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colorScale.TAVIK_GRAY_70,
  },
  dot: { backgroundColor: colors.onDark },
  check: { ...glyphLook(10), color: colors.onDark },
  text: { flex: 1, paddingVertical: 4 },
  words: { ...looks.regular, fontSize: textSize(13), lineHeight: textSize(18) },
});
