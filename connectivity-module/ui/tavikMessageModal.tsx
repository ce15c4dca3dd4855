import { type ComponentType, useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";

import awakeForScanningModalImage from "#/assets/images/awakeForScanningModalImage.png";
import loginRequired from "#/assets/images/loginRequired.png";
import type { Rank } from "#/common/overlays/layers";
import { Text } from "#/common/widgets/text";

import { tc } from "../host/texts";
import { commonActions } from "../state/common/common";
import { useModuleDispatch } from "../state/hooks";
import type { MessageModal, NamedModal } from "../vocabulary/messages";
import { ConnectivityColors } from "../vocabulary/palette";
import { fixedTexts } from "./fixedTexts";
import { MessageCard } from "./messageCard";
import { ModalPicture } from "./modalPicture";
import { type ModalButton, modalSubtitle } from "./tavikModal";
import { useHostLogin } from "./useModuleNavigation";

interface NamedModalProps {
  onClose: () => void;
  rank?: Rank;
}

export const FlightModeInfoModal = ({ onClose, rank }: NamedModalProps) => (
  <MessageCard
    rank={rank}
    type="info"
    title={tc("toolDetail.toolFlightMode")}
    buttons={[{ type: "secondary", text: tc("modal.ok"), onPress: onClose }]}
  >
    <Text style={modalSubtitle}>
      {tc("toolDetail.toolFlightModeHint")}
      {"\n\n"}
      <Text style={styles.warning}>{tc("toolDetail.toolFlightModeWarning")}</Text>
    </Text>
  </MessageCard>
);

/** For those who build the module into an app. Quick taps on its title tell them more. */
function HostAppErrorModal({ onClose, rank }: NamedModalProps) {
  const dispatch = useModuleDispatch();
  return (
    <MessageCard
      rank={rank}
      type="error"
      title={fixedTexts.error}
      onTitlePress={() => dispatch(commonActions.triggerHiddenHostAppInformation())}
      buttons={[{ type: "secondary", text: fixedTexts.ok, onPress: onClose }]}
    />
  );
}

/** Stays while the member is in the settings. */
function MediaWritePermissionModal({ onClose, rank }: NamedModalProps) {
  const dispatch = useModuleDispatch();
  const openSettings = () => dispatch(commonActions.openAppSetting());
  return (
    <MessageCard
      rank={rank}
      type="error"
      title={fixedTexts.allowMedia}
      buttons={[
        { text: fixedTexts.goToSettings, onPress: openSettings },
        { type: "secondary", text: fixedTexts.ok, onPress: onClose },
      ]}
    />
  );
}

export function LoginRequiredModal({ onClose, rank }: NamedModalProps) {
  const openLogin = useHostLogin();
  const logIn = () => {
    openLogin();
    onClose();
  };
  return (
    <MessageCard
      rank={rank}
      scene={<ModalPicture picture={loginRequired} />}
      title={tc("modal.loginRequired.title")}
      body={tc("modal.loginRequired.content")}
      buttons={[
        { text: tc("modal.ok"), onPress: logIn },
        { type: "secondary", text: tc("modal.cancel"), onPress: onClose },
      ]}
    />
  );
}

const namedModals: Partial<Record<string, ComponentType<NamedModalProps>>> = {
  flightMode: FlightModeInfoModal,
  hostAppError: HostAppErrorModal,
  mediaWritePermission: MediaWritePermissionModal,
  loginRequired: LoginRequiredModal,
} satisfies Record<NamedModal["modalId"], ComponentType<NamedModalProps>>;

const pictures = { awakeForScanning: awakeForScanningModalImage };

interface TavikMessageModalProps {
  /** Without one there is no dialog. */
  message?: MessageModal;
  dismiss: () => void;
  /** Replace the button that dismisses the message, so they have to dismiss it themselves. */
  buttons?: readonly ModalButton[];
  rank?: Rank;
}

export function TavikMessageModal({ message, dismiss, buttons, rank }: TavikMessageModalProps) {
  if (!message) return null;
  if (message.modalId) {
    const Named = namedModals[message.modalId];
    return Named ? <Named onClose={dismiss} rank={rank} /> : <UnknownModal onClose={dismiss} />;
  }
  const { image, customizedText = tc("modal.ok"), ...content } = message;
  return (
    <MessageCard
      {...content}
      rank={rank}
      scene={image && <ModalPicture picture={pictures[image]} />}
      buttons={buttons ?? [{ type: "secondary", text: customizedText, onPress: dismiss }]}
    />
  );
}

/** Goes at once, so that the next message gets its turn. */
function UnknownModal({ onClose }: NamedModalProps) {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    // Not returned, because React would take the result for the effect's cleanup.
    close();
  }, []);
  return null;
}

const styles = StyleSheet.create({ warning: { color: ConnectivityColors._red } });
