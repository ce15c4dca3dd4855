import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import type { Rank } from "#/common/overlays/layers";
import { Spinner } from "#/common/widgets/spinner";
import { Text } from "#/common/widgets/text";
import { keyboard } from "#/platform/keyboard";

import { type ModuleTextKey, tc } from "../host/texts";
import { ConnectivityColors } from "../vocabulary/palette";
import { margin, TrlonTextStyles } from "./looks";
import { TavikModal } from "./tavikModal";

interface TavikLoadingModalProps {
  /** The dialog stays until the caller clears the message: the member cannot close it. */
  message?: ModuleTextKey | null;
  rank?: Rank;
  /** What the back key does, if the member may leave the page during the wait. */
  onBack?: () => void;
}

export const TavikLoadingModal = ({ message, rank = "loading", onBack }: TavikLoadingModalProps) =>
  message ? (
    <TavikModal rank={rank} onBack={onBack}>
      <Wait text={tc(message)} />
    </TavikModal>
  ) : null;

function Wait({ text }: { text: string }) {
  // With the phone's keyboard open, the member could still type into the page below.
  useEffect(() => keyboard.hide(), []);
  return (
    <View role="status" style={styles.column}>
      <Text style={styles.text}>{text}</Text>
      <Spinner color={ConnectivityColors.lightGray} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: margin.large },
  text: { ...TrlonTextStyles.regular.normal, textAlign: "center" },
});
