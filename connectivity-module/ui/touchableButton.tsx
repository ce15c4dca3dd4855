import { memo } from "react";
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";

import { fingerHeight } from "#/common/looks/touch";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";
import { margin, TrlonTextStyles } from "./looks";

export const ButtonTypes = {
  PRIMARY: "primary",
  PRIMARY_INVERTED: "inverted",
  TRANSPARENT: "transparent",
} as const;
export type ButtonType = (typeof ButtonTypes)[keyof typeof ButtonTypes];

export interface TouchableButtonProps {
  text: string;
  onPress?: () => void;
  type?: ButtonType;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  icon?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
}

/** A button that changes its colours under the finger. */
export const TouchableButton = memo(function TouchableButton({
  text,
  onPress,
  type = ButtonTypes.PRIMARY,
  disabled = false,
  style,
  textStyle,
  icon,
  iconStyle,
}: TouchableButtonProps) {
  const lookWhen = (pressed: boolean) => buttonLooks[type][pressed ? "pressed" : "unpressed"];
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.box,
        style,
        { backgroundColor: lookWhen(pressed).backgroundColor },
        disabled && styles.disabled,
      ]}
    >
      {({ pressed }) => {
        const { color, opacity } = lookWhen(pressed);
        return (
          <>
            {icon !== undefined && (
              <Image
                source={icon}
                fadeDuration={0}
                tintColor={color}
                style={[styles.icon, iconStyle, { opacity }]}
              />
            )}
            <AdjustLabel
              text={text}
              numberOfLines={2}
              style={[styles.text, { color }, textStyle, { opacity }]}
            />
          </>
        );
      }}
    </Pressable>
  );
});

interface Look {
  backgroundColor: string;
  /** Of text and icon. */
  color: string;
  opacity?: number;
}

const { darkBlue, lightBlue, white } = ConnectivityColors;

const buttonLooks: Readonly<Record<ButtonType, { unpressed: Look; pressed: Look }>> = {
  primary: {
    unpressed: { backgroundColor: darkBlue, color: white },
    pressed: { backgroundColor: lightBlue, color: white },
  },
  inverted: {
    unpressed: { backgroundColor: white, color: darkBlue },
    pressed: { backgroundColor: lightBlue, color: white },
  },
  transparent: {
    unpressed: { backgroundColor: "transparent", color: lightBlue, opacity: 1 },
    pressed: { backgroundColor: "transparent", color: lightBlue, opacity: 0.2 },
  },
};

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    justifyContent: "center",
    width: scaleSizeW(325),
    minHeight: Math.max(fingerHeight, scaleSizeW(48)),
  },
  disabled: { backgroundColor: ConnectivityColors.tavikCloudyBlue },
  icon: { width: 24, height: 24, marginRight: margin.xxxsmall },
  text: { ...TrlonTextStyles.regular.normal, flexShrink: 1, textAlign: "center" },
});
