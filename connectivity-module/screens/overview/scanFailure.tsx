import { StyleSheet } from "react-native";

import { Text } from "#/common/widgets/text";

import { tc } from "../../host/texts";
import { useModuleDispatch, useModuleSelector } from "../../state/hooks";
import { scanActions, scanError } from "../../state/scan";
import { MessageCard } from "../../ui/messageCard";
import { modalSubtitle } from "../../ui/tavikModal";

/** Says that the scan for tools has failed. Pulling the list down starts a new one. */
export function ScanFailure() {
  const hasFailed = useModuleSelector((state) => scanError(state) !== null);
  const dispatch = useModuleDispatch();
  const close = () => dispatch(scanActions.clearScanError());
  return hasFailed ? (
    <MessageCard
      title={tc("error.scan.title")}
      buttons={[{ text: tc("modal.ok"), onPress: close }]}
    >
      <Text style={[modalSubtitle, styles.centred]}>{tc("error.scan.message")}</Text>
    </MessageCard>
  ) : null;
}

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
