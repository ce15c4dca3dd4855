import { useEffect, useEffectEvent, useState } from "react";

import { hasMessage } from "#/connectivity-module/state/devices/selectors";
import { useModuleDispatch, useModuleSelector, useTool } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { FlightModeInfoModal } from "#/connectivity-module/ui/tavikMessageModal";

import { CoinCellDialog } from "./coinCellDialog";

interface OpeningDialogsProps {
  id: string;
  /** It was added a moment ago. */
  isNew: boolean;
}

/**
 * For a new tool, explains its flight mode, if it has one, and then asks the member to authorise the phone. The warning
 * about the coin cell comes last. The explanation and the warning wait while the tool or the module shows another
 * dialog.
 */
export function OpeningDialogs({ id, isNew }: OpeningDialogsProps) {
  const hasFlightMode = useTool(id, ({ capabilities }) =>
    Boolean(capabilities.TOOL_COMO_BATTERY_SAVER_ON),
  );
  const isCovered = useTool(id, ({ _status }) =>
    Boolean(_status?.loadingModal || _status?.authorizeConfirming || _status?.authorizing),
  );
  const isMessageOpen = useModuleSelector(hasMessage);
  const [isExplained, setExplained] = useState(!isNew);
  const dispatch = useModuleDispatch();
  const askForAccess = () => dispatch(deviceActions.triggerAuthorize({ id })(true, true));
  const begin = useEffectEvent(() => {
    if (isNew && !hasFlightMode) askForAccess();
  });
  useEffect(() => begin(), []);

  if (isCovered || isMessageOpen) return null;
  if (hasFlightMode && !isExplained) {
    const close = () => {
      setExplained(true);
      askForAccess();
    };
    return <FlightModeInfoModal onClose={close} />;
  }
  return <CoinCellDialog id={id} />;
}
