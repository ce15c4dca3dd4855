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
  /** Who has set it takes it away: the member cannot. */
  message?: ModuleTextKey | null;
  rank?: Rank;
  /** For a wait with which the member may leave the page. */
  onBack?: () => void;
}

export const TavikLoadingModal = ({ message, rank = "loading", onBack }: TavikLoadingModalProps) =>
  message ? (
    <TavikModal rank={rank} onBack={onBack}>
      <Wait text={tc(message)} />
    </TavikModal>
  ) : null;

function Wait({ text }: { text: string }) {
  // What is typed on a phone's keyboard would still change the page.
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
