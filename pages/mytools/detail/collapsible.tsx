import { type ReactNode, useEffect, useState } from "react";
import { Animated, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { colors } from "../../../common/looks/colors";
import { lines } from "../../../common/looks/lines";
import { glyphLook, looks } from "../../../common/looks/text";
import { Text } from "../../../common/widgets/text";
import { motion } from "../../../platform/motion";

interface CollapsibleProps {
  title: string;
  children: ReactNode;
}

/** A section that shows only its title until somebody opens it. */
export function Collapsible({ title, children }: CollapsibleProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        accessibilityLabel={title}
        style={styles.header}
        onPress={() => setOpen(!isOpen)}
      >
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.arrow}>{isOpen ? glyphs.up : glyphs.down}</Text>
      </Pressable>
      <Unfolding isOpen={isOpen}>{children}</Unfolding>
    </View>
  );
}

function Unfolding({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [height] = useState(() => new Animated.Value(0));
  const [fullHeight, setFullHeight] = useState(0);
  // What is closed is not there: nobody can reach it by a screen reader.
  const [isThere, setIsThere] = useState(isOpen);
  if (isOpen && !isThere) setIsThere(true);
  useEffect(() => {
    const change = Animated.timing(height, {
      toValue: isOpen ? fullHeight : 0,
      duration: motion.reduced() ? 0 : 200,
      useNativeDriver: false,
    });
    change.start(({ finished }) => finished && !isOpen && setIsThere(false));
    return () => change.stop();
  }, [height, fullHeight, isOpen]);
  if (!isThere) return null;
  return (
    <Animated.View style={[styles.window, { height }]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    ...lines.below,
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
  },
  title: { ...looks.heading, flex: 1 },
  arrow: { ...glyphLook(20), color: colors.primary },
  window: { overflow: "hidden", justifyContent: "center" },
  // Its height must not depend on the window's: a phone would measure texts in a closed one as nothing.
  content: { position: "absolute", left: 0, right: 0 },
});
