import dayjs from "dayjs";
import { useEffect, useState } from "react";
import { Animated, Easing, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { colorScale } from "#/common/looks/palettes";
import { glyphLook } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { ConsumerTool } from "#/foundation/api/myTools";
import { I18n } from "#/foundation/text/I18n";
import { motion } from "#/platform/motion";

import { repairStatusText, repairSteps } from "../repairs";
import { StepChain } from "../stepChain";

/** How far a tool's repair is. A press shows the steps before as well. */
export function RepairProgress({ tool }: { tool: ConsumerTool }) {
  const [isOpen, setOpen] = useState(false);
  const steps = repairSteps(tool.activeERepairStatusHistories);
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      accessibilityLabel={I18n.t(isOpen ? "eRepair.opened" : "eRepair.closed")}
      testID="step-container"
      style={styles.block}
      onPress={() => setOpen(!isOpen)}
    >
      <StepChain
        steps={isOpen ? steps : steps.slice(0, 1)}
        size="middle"
        activeColor={colorScale.TAVIK_BLUE_50}
        inactiveColor={colorScale.TAVIK_GRAY_45}
      >
        {({ StatusText, StatusDate }, look) => (
          <View style={styles.step}>
            <Text style={look}>{repairStatusText(StatusText)}</Text>
            {StatusText === "SUBMITTED" && (
              <Text style={look}>
                {`${I18n.t("eRepair.requestId")}: ${tool.activeExternalERepairRequestId ?? ""}`}
              </Text>
            )}
            <Text style={look}>
              {(StatusDate ?? 0) === 0 ? "" : dayjs(StatusDate).format("MM/DD/YYYY")}
            </Text>
          </View>
        )}
      </StepChain>
      <Arrow isUp={isOpen} />
    </Pressable>
  );
}

function Arrow({ isUp }: { isUp: boolean }) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turn, {
      toValue: isUp ? 1 : 0,
      duration: motion.reduced() ? 0 : 300,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: motion.native,
    }).start();
  }, [turn, isUp]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "180deg"] });
  return (
    <Animated.View style={[styles.arrow, { transform: [{ rotate }] }]}>
      <Text style={styles.glyph}>{glyphs.down}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: 44, paddingRight: 40, backgroundColor: colors.card },
  step: { gap: 4 },
  arrow: { position: "absolute", top: 10, right: 12 },
  glyph: { ...glyphLook(18), color: colorScale.TAVIK_BLUE_50 },
});
