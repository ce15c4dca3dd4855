import { StyleSheet } from "react-native";

import { tc } from "#/connectivity-module/host/texts";
import { margin } from "#/connectivity-module/ui/looks";
import { TavikButton } from "#/connectivity-module/ui/tavikButton";

interface ApplyButtonProps {
  disabled?: boolean;
  onPress: () => void;
}

/** For pages that change the tool only when the member presses this button. */
export const ApplyButton = (props: ApplyButtonProps) => (
  <TavikButton
    {...props}
    text={tc("toolDetail.favoriteMode.epc.applySetting")}
    style={styles.wide}
  />
);

const styles = StyleSheet.create({
  wide: { alignSelf: "stretch", marginTop: margin.normal, marginHorizontal: margin.normal },
});
