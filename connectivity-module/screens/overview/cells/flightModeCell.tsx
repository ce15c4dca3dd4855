import { useState } from "react";

import { tc } from "#/connectivity-module/host/texts";
import { useTool } from "#/connectivity-module/state/hooks";
import { canBeSet, valueOf } from "#/connectivity-module/state/tool/selectors";
import { TavikICRadar } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { FlightModeInfoModal } from "#/connectivity-module/ui/tavikMessageModal";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { useWrite } from "../../features/frame/useWrite";

/** In flight mode a tool without its battery sends no Bluetooth signals, so no phone finds it. */
export function FlightModeCell({ id }: { id: string }) {
  const isOn = useTool(id, (tool) => valueOf(tool, "TOOL_COMO_BATTERY_SAVER_ON"));
  const isEnabled = useTool(id, canBeSet);
  const [isExplained, setExplained] = useState(false);
  const write = useWrite({ id });
  if (isOn === undefined) return null;

  return (
    <>
      <SwitchCell
        icon={<TavikICRadar size={TrlonIconSize.xlarge} color={ConnectivityColors.black} />}
        text={tc("toolDetail.toolFlightMode")}
        infoTapped={() => setExplained(true)}
        value={isOn}
        onValueChange={(value) => write({ TOOL_COMO_BATTERY_SAVER_ON: value })}
        disabled={!isEnabled}
        greyOut={!isEnabled}
      />
      {isExplained && <FlightModeInfoModal onClose={() => setExplained(false)} />}
    </>
  );
}
