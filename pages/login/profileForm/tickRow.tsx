import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { TavikCheckBox } from "#/foundation/widgets/tavikCheckBox";
import type { FieldRef } from "#/platform/fieldFocus/contract";

interface TickRowProps {
  ref?: FieldRef;
  /** What is read out for the box. */
  label: string;
  checked: boolean;
  onToggle: () => void;
  /** Texts, some of them links. */
  children: ReactNode;
}

/** A box and the sentence beside it, which ticks it too. */
export function TickRow({ ref, label, checked, onToggle, children }: TickRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <TavikCheckBox
          ref={ref}
          checked={checked}
          checkStatus={onToggle}
          accessibilityLabel={label}
        />
      </View>
      <Text style={styles.text} onPress={onToggle}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  box: { paddingTop: 3 },
  text: { ...looks.label, flex: 1 },
});
