import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { tc } from "#/connectivity-module/host/texts";
import { TavikICDelete, TavikICOptions } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { TavikMenu, TavikMenuItem } from "#/connectivity-module/ui/tavikMenu";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";
import { sizes } from "#/platform/sizes";

const { _red, lightGray } = ConnectivityColors;

interface Option {
  text: string;
  disabled?: boolean;
  onChoose: () => void;
}

/**
 * A menu with a single entry, which deletes something. Returns the icon for the title bar, and the menu for the page to
 * render.
 */
export function useOptions({ text, disabled = false, onChoose }: Option) {
  const [isOpen, setIsOpen] = useState(false);
  const isFocused = useIsScreenFocused();
  // Shut the menu on leaving the page, so that it isn't still open when the member returns.
  useEffect(() => (isFocused ? () => setIsOpen(false) : undefined), [isFocused]);

  const icon = (
    <TavikICOptions
      size={TrlonIconSize.xxxlarge}
      accessibilityLabel={tc("spoken.options")}
      onPress={() => setIsOpen(true)}
    />
  );
  const choose = () => {
    setIsOpen(false);
    onChoose();
  };
  const menu = isOpen && (
    <TavikMenu style={styles.menu} onShut={() => setIsOpen(false)}>
      <TavikMenuItem
        leftIcon={<TavikICDelete size={TrlonIconSize.large} color={disabled ? lightGray : _red} />}
        text={text}
        textColor={_red}
        disabled={disabled}
        onPress={choose}
      />
    </TavikMenu>
  );
  return [icon, menu] as const;
}

const { top, right } = sizes.alertsMenu;
const styles = StyleSheet.create({ menu: { top: scaleSizeW(top), right: scaleSizeW(right) } });
