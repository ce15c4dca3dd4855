import { useState } from "react";
import { StyleSheet } from "react-native";

import { films } from "#/assets/films";
import nfcNotEnabled from "#/assets/images/nfcNotEnabled.png";
import { links } from "#/platform/links";
import { nfcReader } from "#/platform/nfc";

import { tc } from "../host/texts";
import { lookupDevice } from "../state/devices/selectors";
import { useModuleDispatch, useModuleSelector } from "../state/hooks";
import { nfcActions } from "../state/nfc/nfc";
import {
  isChecking,
  isEnabled,
  isOperating,
  isStatusModalVisible,
  isSupported,
  isTapModalVisible,
} from "../state/nfc/selectors";
import { nfcToolActions } from "../state/nfc/toolFeatures";
import type { ConnectivityRootState } from "../state/rootState";
import { margin } from "./looks";
import { MessageCard } from "./messageCard";
import { ModalFilm, ModalPicture } from "./modalPicture";
import { TavikCheckbox } from "./tavikCheckbox";
import type { ModalButton } from "./tavikModal";

function useCancelButton(): ModalButton {
  const dispatch = useModuleDispatch();
  const cancel = () => dispatch(nfcActions.nfcTapCancel());
  return { type: "secondary", text: tc("modal.cancel"), onPress: cancel };
}

/** Some phones show a system sheet during a tap. It has these messages, so the module's dialogs stay closed. */
const useOwnPrompt = (isShown: (state: ConnectivityRootState) => unknown): boolean =>
  Boolean(useModuleSelector(isShown)) && !nfcReader().hasSheet;

/** A tap has failed because the phone's NFC is off. Goes by itself when the member comes back with NFC on. */
export function NFCEnableModal() {
  const isShown = useOwnPrompt(
    (state) =>
      !isChecking(state) && isSupported(state) && !isEnabled(state) && isStatusModalVisible(state),
  );
  const cancelButton = useCancelButton();
  if (!isShown) return null;
  const openSettings = () => void links.openSystemSettings("nfc");
  return (
    <MessageCard
      scene={<ModalPicture picture={nfcNotEnabled} />}
      title={tc("modal.nfc.status.notEnabled.title")}
      body={tc("modal.nfc.status.notEnabled.content")}
      buttons={[{ text: tc("modal.ok"), onPress: openSettings }, cancelButton]}
    />
  );
}

/** Guides the member through a tap: first to hold the phone to the tool, then to keep it there. */
export function NFCTapModal() {
  const isShown = useOwnPrompt(
    (state) => !isChecking(state) && isEnabled(state) && isTapModalVisible(state),
  );
  const isAtWork = useModuleSelector(isOperating);
  const cancelButton = useCancelButton();
  if (!isShown) return null;
  const step = isAtWork ? "startToTap" : "readyToTap";
  return (
    <MessageCard
      scene={<ModalFilm film={isAtWork ? films.keepThere : films.holdToTool} />}
      isSaid
      title={tc(`modal.nfc.${step}.title`)}
      body={tc(`modal.nfc.${step}.content`)}
      buttons={[cancelButton]}
    />
  );
}

/** Shown before a write, because an NFC tool only accepts writes in standby. */
export function NFCStandbyModal({ id }: { id: string }) {
  const isShown = useModuleSelector((state) => {
    const { isNfc, donotShowToolStandbyModal, _status } = lookupDevice(id, state) ?? {};
    return (
      isNfc &&
      !donotShowToolStandbyModal &&
      _status?.writingCapabilities &&
      !_status.hideToolStandbyModal
    );
  });
  return isShown ? <StandbyModal id={id} /> : null;
}

function StandbyModal({ id }: { id: string }) {
  const [donotShowAgain, setDonotShowAgain] = useState(false);
  const dispatch = useModuleDispatch();
  const close = () => dispatch(nfcToolActions.closeToolStandbyModalPressed(id, donotShowAgain));
  return (
    <MessageCard
      rank="standby"
      scene={<ModalFilm film={films.pullTrigger} />}
      title={tc("modal.nfc.standby.title")}
      body={tc("modal.nfc.standby.content")}
      buttons={[{ type: "secondary", text: tc("modal.ok"), onPress: close }]}
    >
      <TavikCheckbox
        text={tc("modal.doNotShowAgain")}
        checked={donotShowAgain}
        onPress={setDonotShowAgain}
        style={styles.checkbox}
      />
    </MessageCard>
  );
}

const styles = StyleSheet.create({
  checkbox: { marginTop: margin.small, marginBottom: margin.xxxsmall },
});
