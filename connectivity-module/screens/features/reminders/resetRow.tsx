import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { TavikICReset } from "#/connectivity-module/ui/icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TavikButton } from "#/connectivity-module/ui/tavikButton";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

interface ResetRowProps {
  /** When to press it. */
  prompt: string;
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A button that resets a reminder. */
export const ResetRow = ({ prompt, ...button }: ResetRowProps) => (
  <View style={styles.row}>
    <Text style={styles.prompt}>{prompt}</Text>
    <TavikButton
      {...button}
      icon={<TavikICReset size={TrlonIconSize.large} color={ConnectivityColors.white} />}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    gap: margin.small,
    paddingTop: padding.xsmall,
    paddingBottom: padding.normal,
    paddingHorizontal: padding.normal,
    backgroundColor: ConnectivityColors.white,
  },
  prompt: { ...TrlonTextStyles.regular.small, color: ConnectivityColors.darkGray },
});
