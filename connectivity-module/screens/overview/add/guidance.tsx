import { useState } from "react";

import checkBLEAdapterModalImage from "#/assets/images/checkBLEAdapterModalImage.png";
import locationServiceModalImage from "#/assets/images/locationServiceModalImage.png";
import { isBLENeedLocation } from "#/connectivity-module/host/permissions";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleSelector } from "#/connectivity-module/state/hooks";
import { MessageCard } from "#/connectivity-module/ui/messageCard";
import { ModalPicture } from "#/connectivity-module/ui/modalPicture";
import { TavikMessageModal } from "#/connectivity-module/ui/tavikMessageModal";
import { links } from "#/platform/links";

import { BluetoothPermissionDialog, LocationPermissionDialog } from "../permissionDialogs";
import { ScanFailure } from "../scanFailure";
import { obstacle } from "./obstacles";

/** Dialogs that say what the member has to do before tools are found: first on the phone, then on the tools. */
export function Guidance({ onRefuse }: { onRefuse: () => void }) {
  const [isHintOpen, setHintOpen] = useState(true);
  switch (useModuleSelector(obstacle)) {
    case "bluetoothPermission":
      return <BluetoothPermissionDialog onRefuse={onRefuse} />;
    case "bluetoothOff":
      return (
        <SwitchOnDialog
          radio="bluetooth"
          picture={checkBLEAdapterModalImage}
          title={tc("modal.bleAdapter.title")}
          body={tc("modal.bleAdapter.subTitle")}
          onRefuse={onRefuse}
        />
      );
    case "locationPermission":
      return <LocationPermissionDialog onRefuse={onRefuse} />;
    case "locationOff": {
      const reason = isBLENeedLocation() ? "locationPermission" : "locationService";
      return (
        <SwitchOnDialog
          radio="location"
          picture={locationServiceModalImage}
          title={tc(`modal.${reason}.title`)}
          body={tc(`modal.${reason}.content`)}
          onRefuse={onRefuse}
        />
      );
    }
    case "scanFailed":
      return <ScanFailure />;
    case undefined:
      return isHintOpen ? <WakeUpHint onClose={() => setHintOpen(false)} /> : null;
  }
}

interface SwitchOnDialogProps {
  radio: "bluetooth" | "location";
  picture: typeof checkBLEAdapterModalImage;
  title: string;
  body: string;
  onRefuse: () => void;
}

/** Stays open until Bluetooth or location is on, also while the member is in the phone's settings. */
const SwitchOnDialog = ({ radio, picture, title, body, onRefuse }: SwitchOnDialogProps) => (
  <MessageCard
    scene={<ModalPicture picture={picture} />}
    title={title}
    body={body}
    buttons={[
      {
        type: "secondary",
        text: tc("modal.ok"),
        onPress: () => void links.openSystemSettings(radio),
      },
      { type: "tertiary", text: tc("modal.cancel"), onPress: onRefuse },
    ]}
  />
);

const WakeUpHint = ({ onClose }: { onClose: () => void }) => (
  <TavikMessageModal
    message={{
      title: tc("modal.bleWakeup.title"),
      body: tc("modal.bleWakeup.content"),
      image: "awakeForScanning",
    }}
    dismiss={onClose}
  />
);
