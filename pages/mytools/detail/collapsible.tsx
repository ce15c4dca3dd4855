import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Collapse } from "#/common/widgets/collapse";
import { Text } from "#/common/widgets/text";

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
      <Collapse isOpen={isOpen}>{children}</Collapse>
    </View>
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
});
