import rpmAdjustmentImage from "#/assets/images/rpmAdjustmentImage.png";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import type { BluetoothValues } from "#/connectivity-module/state/tool/capabilities";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { isAuthorizedDevice } from "#/connectivity-module/state/tool/selectors";

import { Confirmation } from "./confirmation";
import { useAsked } from "./useAsked";
import { useWrite } from "./useWrite";

const pressWithinMs = 10_000;

/**
 * For changes that could hurt whoever holds the tool: the member is told that they have to be confirmed on the tool itself.
 * Gives what asks for a change, and the question, which the page draws. `onWrite`: the member has agreed.
 */
export function usePressedWrite(tool: DeviceRecord, onWrite?: () => void) {
  const [asked, setAsked] = useAsked<BluetoothValues>(tool);
  const dispatch = useModuleDispatch();
  const write = useWrite(tool);

  const ask = (values: BluetoothValues) => {
    // One press would otherwise have to mean two things. The member asks again once the tool has let this phone in.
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
