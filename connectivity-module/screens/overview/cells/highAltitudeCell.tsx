import { useState } from "react";

import { tc } from "#/connectivity-module/host/texts";
import { useTool } from "#/connectivity-module/state/hooks";
import { canBeSet } from "#/connectivity-module/state/tool/selectors";
import { ModeOfOperation } from "#/connectivity-module/state/tool/settingNumbers";
import { TavikICMountaintop } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { TavikMessageModal } from "#/connectivity-module/ui/tavikMessageModal";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { useWrite } from "../../features/frame/useWrite";

/** To leave high altitude mode, the tool has to change to another mode: speed selection, at this level. */
const speedLevelAfterwards = 2;

/** For work where the air is thin. The switch shows the mode that the tool itself reports. */
export function HighAltitudeCell({ id }: { id: string }) {
  const isOn = useTool(
    id,
    ({ activeModeOfOperation }) => activeModeOfOperation === ModeOfOperation.HIGH_ALTITUDE,
  );
  const isEnabled = useTool(id, canBeSet);
  const [isExplained, setExplained] = useState(false);
  const write = useWrite({ id });

  const title = tc("toolDetail.toolHighAltitudeMode.title");
  const change = (value: boolean) =>
    write(
      value
        ? { POWERTRAIN_MODE_OF_OPERATION_HIGH_ALTITUDE: true }
        : { POWERTRAIN_MODE_OF_OPERATION_SPEED_SELECTION: speedLevelAfterwards },
    );
  return (
    <>
      <SwitchCell
        icon={<TavikICMountaintop size={TrlonIconSize.xlarge} color={ConnectivityColors.black} />}
        text={title}
        infoTapped={() => setExplained(true)}
        value={isOn ?? false}
        onValueChange={change}
        disabled={!isEnabled}
        greyOut={!isEnabled}
      />
      {isExplained && (
        <TavikMessageModal
          message={{ type: "info", title, body: tc("toolDetail.toolHighAltitudeMode.content") }}
          dismiss={() => setExplained(false)}
        />
      )}
    </>
  );
}
