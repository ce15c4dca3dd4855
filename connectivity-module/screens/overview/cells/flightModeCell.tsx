import { useState } from "react";

import { tc } from "../../../host/texts";
import { useModuleDispatch, useTool } from "../../../state/hooks";
import { deviceActions } from "../../../state/tool/deviceActions";
import { canBeSet, selectCapabilityData } from "../../../state/tool/selectors";
import { TavikICRadar } from "../../../ui/icons";
import { TrlonIconSize } from "../../../ui/looks";
import { SwitchCell } from "../../../ui/switchCell";
import { FlightModeInfoModal } from "../../../ui/tavikMessageModal";
import { ConnectivityColors } from "../../../vocabulary/palette";

/** In flight mode the tool is silent while it has no battery. */
export function FlightModeCell({ id }: { id: string }) {
  const isOn = useTool(
    id,
    (tool) => selectCapabilityData(tool, "TOOL_COMO_BATTERY_SAVER_ON")?.data,
  );
  const isEnabled = useTool(id, canBeSet);
  const [isExplained, setExplained] = useState(false);
  const dispatch = useModuleDispatch();
  if (isOn === undefined) return null;

  const { writeCapabilitiesDataToDevice: write } = deviceActions;
  return (
    <>
      <SwitchCell
        icon={<TavikICRadar size={TrlonIconSize.xlarge} color={ConnectivityColors.black} />}
        text={tc("toolDetail.toolFlightMode")}
        infoTapped={() => setExplained(true)}
        value={isOn}
        onValueChange={(value) => dispatch(write({ id })({ TOOL_COMO_BATTERY_SAVER_ON: value }))}
        disabled={!isEnabled}
        greyOut={!isEnabled}
      />
      {isExplained && <FlightModeInfoModal onClose={() => setExplained(false)} />}
    </>
  );
}
