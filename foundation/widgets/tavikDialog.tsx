import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { InfoIcon, SuccessIcon } from "./icons";
import { TavikModal } from "./tavikModal";
import { type ButtonType, TouchableButton } from "./touchableButton";

export interface DialogButton {
  title: string;
  onPress?: () => void;
  type?: ButtonType;
  isHeld?: boolean;
}

interface TavikDialogProps {
  title?: string;
  visible: boolean;
  titleSize?: number;
  iconColor?: string;
  iconType?: keyof typeof iconsByType;
  children?: ReactNode;
  /** Only these and the back key close the dialog, by setting `visible`. */
  buttons?: readonly DialogButton[];
  /** Without it the back key does nothing. */
  onBack?: () => void;
}

const iconsByType = { info: InfoIcon, success: SuccessIcon, none: undefined };

export function TavikDialog(props: TavikDialogProps) {
  const { title, visible, titleSize, iconColor, iconType = "none", children } = props;
  const { buttons = [], onBack } = props;
  const Icon = iconsByType[iconType];
  return (
    <TavikModal
      visible={visible}
      title={title}
      titleSize={titleSize}
      onBack={onBack}
      beforeTitle={() => (
        <View style={styles.icon}>
          {Icon && <Icon width={scaleSizeW(65)} height={scaleSizeW(65)} fill={iconColor} />}
        </View>
      )}
      footer={() => (
        <View style={styles.buttons}>
          {buttons.map((button, at) => (
            <TouchableButton
              key={at}
              type={button.type}
              text={button.title}
              isHeld={button.isHeld}
              onPress={button.onPress}
            />
          ))}
        </View>
      )}
    >
      {children}
    </TavikModal>
  );
}

const styles = StyleSheet.create({
  icon: { flexDirection: "row", justifyContent: "center", marginTop: scaleSizeH(20) },
  buttons: { padding: 20, gap: 8 },
});
