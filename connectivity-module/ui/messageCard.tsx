import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import type { Rank } from "#/common/overlays/layers";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";

import type { TextModal } from "../vocabulary/messages";
import { ConnectivityColors } from "../vocabulary/palette";
import { TavikICAlertError, TavikICAlertWarning, TavikICInfo } from "./icons";
import { margin, TrlonIconSize } from "./looks";
import { type ModalButton, modalSubtitle, modalTitle, TavikModal } from "./tavikModal";

const { lightBlue, tavikYellow85, _red } = ConnectivityColors;

const size = TrlonIconSize.xlarge;
const usualSigns = {
  info: <TavikICInfo size={size} color={lightBlue} />,
  warning: <TavikICAlertWarning size={size} color={tavikYellow85} />,
  error: <TavikICAlertError size={size} color={_red} />,
};

interface MessageCardProps extends Pick<TextModal, "type" | "title" | "isOmit" | "body"> {
  /** Beside the title, in place of the usual one of the `type`. */
  sign?: ReactNode;
  /** A picture or a film, above the title. */
  scene?: ReactNode;
  /** A hidden action: the title does not look as if it could be pressed. */
  onTitlePress?: () => void;
  children?: ReactNode;
  buttons: readonly ModalButton[];
  /** Screen readers read the message at once. For dialogs that ask the member to do something now. */
  isSaid?: boolean;
  rank?: Rank;
}

/** A dialog with a message. The `type` puts a sign beside its title. */
export function MessageCard({
  type,
  title,
  isOmit = false,
  body,
  sign = type && usualSigns[type],
  scene,
  onTitlePress,
  children,
  buttons,
  isSaid = false,
  rank,
}: MessageCardProps) {
  return (
    <TavikModal buttons={buttons} rank={rank}>
      {scene}
      <LiveRegion text={isSaid ? `${title}\n${body}` : undefined}>
        <View style={styles.heading}>
          {sign}
          <Pressable
            disabled={!onTitlePress}
            onPress={onTitlePress}
            style={[styles.title, type && styles.besideSign]}
          >
            <Text numberOfLines={isOmit ? 1 : undefined} style={modalTitle}>
              {title}
            </Text>
          </Pressable>
        </View>
        {body ? <Text style={modalSubtitle}>{body}</Text> : null}
      </LiveRegion>
      {children}
    </TavikModal>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: "row", gap: margin.small, marginBottom: margin.small },
  title: { flex: 1, marginTop: margin.custom(3) },
  besideSign: { paddingRight: size },
});
