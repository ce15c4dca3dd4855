import { useRef } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import dataMatrix from "#/assets/images/dataMatrix.png";
import scanButton from "#/assets/images/scanButton.png";
import { colors } from "#/common/looks/colors";
import { statusColors } from "#/common/looks/palettes";
import { glyphLook, looks } from "#/common/looks/text";
import { touchHeight } from "#/common/looks/touch";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { loadKitSwitch } from "#/foundation/products/kitSwitch";
import { run } from "#/foundation/registration/run";
import { traitsOf } from "#/foundation/settings/countries";
import { I18n } from "#/foundation/text/I18n";
import { scaleSizeW } from "#/platform/screen";

import { showDropdownMenu } from "./dropdownMenu";

/** The ways to register a tool: by its code, and in most countries also by its numbers. */
export function RegisterTools({ country }: { country: string }) {
  const navigation = useAppNavigation();
  const hasMenu = !traitsOf(country).registersByCodeOnly;

  const scan = () => {
    onTrackEvent(eventNameObject.register_tool, { category: eventCategoryObject.homePage });
    navigation.push("scan");
    run.over();
  };
  const registerByHand = () => {
    onTrackEvent(eventNameObject.manual_register_tools, { category: "toolRegisterManual" });
    // The registration need not wait for the switch: it follows it when it comes.
    void loadKitSwitch();
    run.over();
    run.typed();
    navigation.navigate("register");
  };

  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        style={({ pressed }) => [styles.button, styles.scan, pressed && styles.pressed]}
        onPress={whenFocused(navigation, scan)}
      >
        <Image source={scanButton} style={styles.picture} />
        <AdjustLabel
          text={I18n.t("home.index.register_tools")}
          numberOfLines={2}
          style={styles.label}
        />
        <Image source={dataMatrix} style={styles.picture} />
      </Pressable>
      {hasMenu && (
        <MenuButton
          onManual={registerByHand}
          onOther={() => navigation.navigate("addNonTavikTools")}
        />
      )}
    </View>
  );
}

interface MenuButtonProps {
  onManual: () => void;
  onOther: () => void;
}

function MenuButton({ onManual, onOther }: MenuButtonProps) {
  const button = useRef<View>(null);
  const manual = I18n.t("tavikCamera.manual");
  const other = I18n.t("nonTavikTools.add_nonTavik_tools");
  return (
    <Pressable
      ref={button}
      role="button"
      aria-haspopup="menu"
      accessibilityLabel={manual}
      style={({ pressed }) => [styles.button, styles.menu, pressed && styles.pressed]}
      onPress={() =>
        showDropdownMenu(button, [
          { icon: glyphs.keyboard, title: manual, onClicked: onManual },
          { icon: glyphs.add, title: other, onClicked: onOther },
        ])
      }
    >
      <Text style={styles.plus}>{glyphs.add}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    width: scaleSizeW(340),
    alignSelf: "center",
    flexDirection: "row",
    gap: 2,
    marginVertical: scaleSizeW(12),
  },
  button: {
    minHeight: touchHeight(48),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: statusColors.tavik_red50,
  },
  scan: { flex: 1, flexDirection: "row", gap: scaleSizeW(10), paddingHorizontal: 12 },
  menu: { width: scaleSizeW(68) },
  pressed: { opacity: 0.8 },
  picture: { width: 28, height: 28 },
  label: {
    ...looks.button,
    ...looks.bold,
    maxWidth: scaleSizeW(200),
    color: colors.onDark,
    textAlign: "center",
  },
  plus: { ...glyphLook(30), color: colors.onDark },
});
