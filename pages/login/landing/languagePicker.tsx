import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { colorCodes } from "#/common/looks/palettes";
import { glyphLook, looks } from "#/common/looks/text";
import { useBackAction } from "#/common/navigation/useBackAction";
import { Collapse } from "#/common/widgets/collapse";
import { Text } from "#/common/widgets/text";

interface LanguagePickerProps {
  label: string;
  options: readonly string[];
  onChoose: (name: string) => void;
}

/** The current language; a press rolls out the others. */
export function LanguagePicker({ label, options, onChoose }: LanguagePickerProps) {
  const [isOpen, setIsOpen] = useState(false);

  useBackAction(() => {
    setIsOpen(false);
    return isOpen;
  });

  return (
    <View style={styles.picker}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        style={styles.label}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={styles.name}>{label}</Text>
        <Text style={styles.arrow}>{isOpen ? glyphs.up : glyphs.down}</Text>
      </Pressable>
      <View style={styles.list}>
        <Collapse isOpen={isOpen}>
          {options.map((name) => (
            <Pressable
              key={name}
              role="option"
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
              onPress={() => {
                setIsOpen(false);
                onChoose(name);
              }}
            >
              <Text style={styles.name}>{name}</Text>
            </Pressable>
          ))}
        </Collapse>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { position: "absolute", top: 0, right: 0, height: "100%", zIndex: 2 },
  label: {
    flex: 1,
    minHeight: 44,
    paddingHorizontal: 16,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 6,
  },
  name: { ...looks.label, color: colors.onDark },
  arrow: { ...glyphLook(12), color: colors.onDark },
  list: {
    position: "absolute",
    top: "100%",
    right: 8,
    width: 150,
    backgroundColor: colorCodes.TAVIK_BLUE_20,
  },
  option: { height: 44, paddingHorizontal: 16, justifyContent: "center" },
  pressed: { backgroundColor: colorCodes.TAVIK_BLUE_30 },
});
