import { Pressable, StyleSheet, View } from "react-native";

import nfcAreaPrompt from "#/assets/images/nfcAreaPrompt.png";
import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { myNFCDevice } from "#/connectivity-module/state/devices/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { nfcActions, nfcToolRead } from "#/connectivity-module/state/nfc/nfc";
import {
  isChecking,
  isEnabled,
  isResolvingNfcRepairedTool,
  isSupported,
  isTapping,
  repairedToolSelections,
} from "#/connectivity-module/state/nfc/selectors";
import { isNFCAreaPromptHidden, sharedActions } from "#/connectivity-module/state/shared";
import { TavikICNFC } from "#/connectivity-module/ui/drawnIcons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { MessageCard } from "#/connectivity-module/ui/messageCard";
import { ModalPicture } from "#/connectivity-module/ui/modalPicture";
import { SwipeHintFooter } from "#/connectivity-module/ui/swipeHintFooter";
import { TavikButton } from "#/connectivity-module/ui/tavikButton";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { links } from "#/platform/links";

import { RepairedToolSelectionModal } from "../add/repairedToolSelectionModal";
import { EmptyView } from "./emptyView";
import { useListedTools } from "./listedTools";
import { ToolList } from "./toolList";

/** NFC tools send nothing by themselves: each is shown as it was when last read. */
export function NFCTab() {
  const tools = useListedTools(myNFCDevice);
  const rests = useModuleSelector(
    (state) => Boolean(isTapping(state)) || isSupported(state) === false,
  );
  const dispatch = useModuleDispatch();
  const read = () => {
    if (!rests) dispatch(nfcToolRead());
  };
  const button = {
    text: tc("landing.nfc.button"),
    icon: <TavikICNFC size={TrlonIconSize.normal} color={ConnectivityColors.white} />,
    disabled: rests,
    onPress: read,
  };
  return (
    <>
      <Status />
      <ToolList
        tools={tools}
        onRefresh={read}
        ListEmptyComponent={<EmptyView button={button} />}
        ListFooterComponent={
          <View style={styles.footer}>
            {tools.length > 0 && <TavikButton {...button} />}
            <SwipeHintFooter text={tc("landing.nfc.swipe")} />
          </View>
        }
      />
      <ModelChoice />
    </>
  );
}

/** Why no tool can be read now. */
function Status() {
  const status = useModuleSelector((state) => {
    if (isChecking(state)) return undefined;
    if (isSupported(state) === false) return "notSupport";
    return isEnabled(state) === false ? "notEnabled" : undefined;
  });
  if (!status) return null;
  return (
    <Pressable
      role={status === "notEnabled" ? "button" : "status"}
      disabled={status !== "notEnabled"}
      onPress={() => void links.openSystemSettings("nfc")}
      style={styles.notice}
    >
      <Text style={TrlonTextStyles.bold.small}>{tc(`modal.nfc.status.${status}.title`)}</Text>
      <Text style={TrlonTextStyles.regular.small}>{tc(`modal.nfc.status.${status}.content`)}</Text>
    </Pressable>
  );
}

/** Asks for the model of a repaired tool that was read for the first time. */
function ModelChoice() {
  const isChoosing = useModuleSelector(isResolvingNfcRepairedTool);
  const models = useModuleSelector(repairedToolSelections);
  const dispatch = useModuleDispatch();
  if (!isChoosing || !models) return null;
  return (
    <RepairedToolSelectionModal
      tools={models}
      onSelect={(tool) => dispatch(nfcActions.nfcRepairedDeviceResolved(tool))}
      onCancel={() => dispatch(nfcActions.cancelResolveNfcRepairedDevice())}
    />
  );
}

/** Shows once, on a phone with NFC, where to hold a tool. */
export function AreaPrompt() {
  const isWanted = useModuleSelector(
    (state) => isSupported(state) && !isNFCAreaPromptHidden(state),
  );
  const dispatch = useModuleDispatch();
  if (!isWanted) return null;
  const close = () => dispatch(sharedActions.hiddenNFCAreaPrompt());
  return (
    <MessageCard
      scene={<ModalPicture picture={nfcAreaPrompt} />}
      title={tc("modal.nfc.status.areaPrompt.title")}
      body={tc("modal.nfc.status.areaPrompt.content")}
      buttons={[{ type: "secondary", text: tc("modal.ok"), onPress: close }]}
    />
  );
}

const styles = StyleSheet.create({
  notice: {
    padding: padding.small,
    gap: margin.xxxsmall,
    backgroundColor: ConnectivityColors.tavikYellow95,
  },
  footer: { marginVertical: margin.normal },
});
