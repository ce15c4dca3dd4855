import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

import { ConnectivityColors } from "../vocabulary/palette";
import { padding } from "./looks";
import { type ButtonType, ButtonTypes, TouchableButton } from "./touchableButton";

export interface ModalButtonProps {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const outlined =
  (type: ButtonType) =>
  ({ style, disabled, ...rest }: ModalButtonProps) => (
    <TouchableButton
      type={type}
      disabled={disabled}
      style={[styles.button, styles.outlined, disabled && styles.disabled, style]}
      textStyle={disabled && styles.disabledText}
      {...rest}
    />
  );

/** What the dialog asks for. */
export const PrimaryButton = outlined(ButtonTypes.PRIMARY);
export const SecondaryButton = outlined(ButtonTypes.TRANSPARENT);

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
