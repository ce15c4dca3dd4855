import { companyName } from "#/connectivity-module/host/names";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import {
  dataTermsAndConditions,
  termsActions,
} from "#/connectivity-module/state/termsAndConditions";
import { MessageCard } from "#/connectivity-module/ui/messageCard";
import { ReadToEndModal } from "#/connectivity-module/ui/readToEndModal";

import { BluetoothPermissionDialog, LocationPermissionDialog } from "../permissionDialogs";
import { gate } from "./gates";

interface GateDialogProps {
  /** Has to leave the page: without consent the member cannot use it. */
  onRefuse: () => void;
}

/** Asks for what is missing before tools are looked for. */
export function GateDialog({ onRefuse }: GateDialogProps) {
  switch (useModuleSelector(gate)) {
    case "serviceCrew":
      return (
        <MessageCard
          type="error"
          title={tc("modal.caution")}
          body={tc("modal.accessDeniedMessage")}
          buttons={[{ type: "secondary", text: tc("modal.ok"), onPress: onRefuse }]}
        />
      );
    case "terms":
      return <DataTerms onRefuse={onRefuse} />;
    case "bluetoothPermission":
      return <BluetoothPermissionDialog onRefuse={onRefuse} />;
    case "locationPermission":
      return <LocationPermissionDialog onRefuse={onRefuse} />;
    case undefined:
      return null;
  }
}

function DataTerms({ onRefuse }: GateDialogProps) {
  const dispatch = useModuleDispatch();
  const { version, title, content } = dataTermsAndConditions;
  const agree = () => dispatch(termsActions.agreeToTermsAndConditions(version));
  return (
    <ReadToEndModal
      title={tc(title)}
      text={tc(content, { companyName: companyName() })}
      confirm={{ text: tc("modal.agree"), onPress: agree }}
      refuse={{ type: "secondary", text: tc("modal.disagree"), onPress: onRefuse }}
    />
  );
}
