import permissionCenter from "#/assets/images/permissionCenter.png";

import { appName } from "../../host/names";
import { isBLENeedLocation } from "../../host/permissions";
import { tc } from "../../host/texts";
import { commonActions } from "../../state/common/common";
import {
  blePermission,
  coarseLocationPermission,
  fineLocationPermission,
} from "../../state/common/selectors";
import type { PermissionResult } from "../../state/environment";
import { useModuleDispatch, useModuleSelector } from "../../state/hooks";
import type { ModuleAction } from "../../state/rootState";
import { MessageCard } from "../../ui/messageCard";
import { ModalPicture } from "../../ui/modalPicture";

interface PermissionDialogProps {
  /** Without the permission there is nothing to do on the page. */
  onRefuse: () => void;
}

export function BluetoothPermissionDialog({ onRefuse }: PermissionDialogProps) {
  const permission = useModuleSelector(blePermission);
  const key = permission === "DENIED" ? "denied_ble" : "rationale_ble";
  return (
    <PermissionDialog
      body={tc(`modal.permissionManager.${key}`, { appName: appName() })}
      held={[permission]}
      request={commonActions.requestBLEPermission()}
      onRefuse={onRefuse}
    />
  );
}

export function LocationPermissionDialog({ onRefuse }: PermissionDialogProps) {
  const fine = useModuleSelector(fineLocationPermission);
  const coarse = useModuleSelector(coarseLocationPermission);
  const held = [fine, coarse];
  const key = !isBLENeedLocation() ? "location" : held.includes("DENIED") ? "denied" : "rationale";
  return (
    <PermissionDialog
      body={tc(`modal.permissionManager.${key}`, { appName: appName() })}
      held={held}
      request={commonActions.requestLocationPermission()}
      onRefuse={onRefuse}
    />
  );
}

interface QuestionProps extends PermissionDialogProps {
  body: string;
  held: readonly PermissionResult[];
  request: ModuleAction;
}

/** Explains why the app needs the permission. Then the phone asks for it. If it won't ask again, its settings open. */
function PermissionDialog({ body, held, request, onRefuse }: QuestionProps) {
  const dispatch = useModuleDispatch();
  const proceed = () =>
    dispatch(held.includes("REQUESTABLE") ? request : commonActions.openAppSetting());
  return (
    <MessageCard
      scene={<ModalPicture picture={permissionCenter} />}
      title={tc("modal.permissionManager.title")}
      body={body}
      buttons={[
        { type: "secondary", text: tc("modal.ok"), onPress: proceed },
        { type: "tertiary", text: tc("modal.donotAllow"), onPress: onRefuse },
      ]}
    />
  );
}
