import { memo } from "react";
import { ActivityIndicator, Image, StyleSheet, TouchableOpacity } from "react-native";
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  ViewStyle,
} from "react-native";

import { COLOR } from "#/common/looks/palettes";
import { looks } from "#/common/looks/text";
import { touchHeight } from "#/common/looks/touch";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

export const ButtonType = {
  PRIMARY: "primary",
  PRIMARY_INVERTED: "inverted",
  TRANSPARENT: "transparent",
  TRANSPARENT_WITH_BORDER: "transparentWithBorder",
} as const;
export type ButtonType = (typeof ButtonType)[keyof typeof ButtonType];

interface CommonProps {
  onPress?: () => void;
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  type?: ButtonType;
  disabled?: boolean;
  /** Takes no press yet, and looks as if it did. */
  isHeld?: boolean;
  /** Shows a spinner instead of the label, and blocks presses. */
  isLoading?: boolean;
}

type IconProps =
  | { icon?: undefined }
  /** A glyph; `iconStyle` names its font. */
  | { icon: string; iconType: "iconfont"; iconStyle: StyleProp<TextStyle> }
  | { icon: ImageSourcePropType; iconType?: undefined; iconStyle?: StyleProp<ImageStyle> };

export type TouchableButtonProps = CommonProps & IconProps;

export const TouchableButton = memo(function TouchableButton(props: TouchableButtonProps) {
  const { onPress, text, style, textStyle, type = ButtonType.PRIMARY } = props;
  const { disabled = false, isHeld = false, isLoading = false } = props;
  const { frame, color } = buttonLooks[type][disabled ? "disabled" : "enabled"];
  return (
    <TouchableOpacity
      role="button"
      aria-busy={isLoading}
      activeOpacity={0.7}
      disabled={disabled || isHeld || isLoading}
      style={[styles.frame, style, frame]}
      onPress={onPress}
    >
      {isLoading ? (
        <ActivityIndicator aria-label={text} color={color} />
      ) : (
        <>
          <Icon {...props} color={color} />
          <AdjustLabel text={text} numberOfLines={2} style={[styles.label, textStyle, { color }]} />
        </>
      )}
    </TouchableOpacity>
  );
});

function Icon({ color, ...props }: IconProps & { color: string }) {
  if (props.icon === undefined) return null;
  if (props.iconType === "iconfont") {
    return (
      <Text aria-hidden style={[styles.icon, { color }, props.iconStyle]}>
        {props.icon}
      </Text>
    );
  }
  return (
    <Image
      source={props.icon}
      fadeDuration={0}
      tintColor={color}
      style={[styles.icon, props.iconStyle]}
    />
  );
}

function look(backgroundColor: string, color: string, borderColor?: string) {
  const border = borderColor === undefined ? { borderWidth: 0 } : { borderWidth: 1, borderColor };
  return { color, frame: { backgroundColor, ...border } };
}

const { tavikDarkBlue, tavikLightBlue, tavikLightGray, white } = COLOR;

/**
 * The colours of background, label and border. They override the caller's styles, so that a type always looks the same.
 */
const buttonLooks = {
  [ButtonType.PRIMARY]: {
    enabled: look(tavikDarkBlue, white),
    disabled: look(tavikLightGray, white),
  },
  [ButtonType.PRIMARY_INVERTED]: {
    enabled: look(white, tavikDarkBlue),
    disabled: look(tavikLightGray, white),
  },
  [ButtonType.TRANSPARENT]: {
    enabled: look("transparent", tavikLightBlue),
    disabled: look("transparent", tavikLightGray),
  },
  [ButtonType.TRANSPARENT_WITH_BORDER]: {
    enabled: look("transparent", tavikDarkBlue, tavikDarkBlue),
    disabled: look("transparent", tavikLightGray, tavikLightGray),
  },
};

const styles = StyleSheet.create({
  frame: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    justifyContent: "center",
    width: "100%",
    height: touchHeight(48),
    paddingHorizontal: 12,
  },
  label: { ...looks.button, flexShrink: 1, textAlign: "center" },
  icon: { width: scaleSizeW(24), height: scaleSizeH(24), marginRight: scaleSizeW(8) },
});
