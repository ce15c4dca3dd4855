import { useState } from "react";

import rpmAdjustmentImage from "#/assets/images/rpmAdjustmentImage.png";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { isAuthorizedDevice } from "#/connectivity-module/state/tool/selectors";

import { Confirmation } from "./confirmation";
import { useWrite } from "./useWrite";

const pressWithinMs = 10_000;

/**
 * Writes changes that could hurt whoever holds the tool, so they also have to be confirmed on the tool itself. Returns
 * a function that asks the member about a change, and the question for the page to render. `onWrite` is called once the
 * member has agreed.
 */
export function usePressedWrite(tool: DeviceRecord, onWrite?: () => void) {
  const [asked, setAsked] = useState<BluetoothValues>();
  const dispatch = useModuleDispatch();
  const write = useWrite(tool);

  const ask = (values: BluetoothValues) => {
    // Authorising the phone takes a press on the tool, too, and one press must not confirm both. So the phone is
    // authorised first, and the member then makes the change again.
    if (isAuthorizedDevice(tool)) setAsked(values);
    else dispatch(deviceActions.triggerAuthorize(tool)(true));
  };
  const question = asked && (
    <Confirmation
      picture={rpmAdjustmentImage}
      title={tc("toolDetail.rpmAdjustment.rpmAdjustmentConfirmation.title")}
      body={tc("toolDetail.rpmAdjustment.rpmAdjustmentConfirmation.content")}
      buttonTypes={["secondary", "tertiary"]}
      onConfirm={() => {
        write(asked, pressWithinMs);
        onWrite?.();
      }}
      onClose={() => setAsked(undefined)}
    />
  );
  return [ask, question] as const;
}
