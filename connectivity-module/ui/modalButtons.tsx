import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { ConnectivityColors } from "../vocabulary/palette";
import { padding } from "./looks";
import { ButtonTypes, TouchableButton } from "./touchableButton";

export interface ModalButtonProps {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** For the action that the dialog asks for. */
export const PrimaryButton = ({ style, disabled, ...rest }: ModalButtonProps) => (
  <TouchableButton
    disabled={disabled}
    style={[styles.button, styles.outlined, disabled && styles.disabled, style]}
    textStyle={disabled && styles.disabledText}
    {...rest}
  />
);

export const SecondaryButton = ({ style, ...rest }: ModalButtonProps) => (
  <TouchableButton
    type={ButtonTypes.TRANSPARENT}
    style={[styles.button, styles.outlined, style]}
    {...rest}
  />
);

export const TertiaryButton = ({ style, ...rest }: ModalButtonProps) => (
  <TouchableButton type={ButtonTypes.TRANSPARENT} style={[styles.button, style]} {...rest} />
);

const styles = StyleSheet.create({
  button: {
    width: "auto",
    minWidth: 100,
    maxWidth: "100%",
    paddingHorizontal: padding.small,
  },
  outlined: { borderWidth: 1, borderColor: ConnectivityColors.lightBlue },
  disabled: { borderColor: ConnectivityColors.tavikCloudyBlue },
  disabledText: { color: ConnectivityColors.tavikBlueGrey },
});
