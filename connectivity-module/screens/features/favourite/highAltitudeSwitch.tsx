import { useState } from "react";
import { StyleSheet } from "react-native";

import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { highAltitudeModeModalKeyList, sharedActions } from "#/connectivity-module/state/shared";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { canBeSet } from "#/connectivity-module/state/tool/selectors";
import { margin } from "#/connectivity-module/ui/looks";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { TavikCheckbox } from "#/connectivity-module/ui/tavikCheckbox";

import { Confirmation } from "../frame/confirmation";
import { useWrite } from "../frame/useWrite";
import { highAltitude, isInHighAltitudeMode } from "./highAltitude";

/**
 * High-altitude mode overrides the member's speed and soft start. A message says so each time, until the member ticks
 * "Don't show again".
 */
export function HighAltitudeSwitch({ tool }: { tool: DeviceRecord }) {
  const [isTelling, setTelling] = useState(false);
  const [isLastTime, setLastTime] = useState(false);
  const isKnown = useModuleSelector((state) =>
    highAltitudeModeModalKeyList(state)?.includes(tool.id),
  );
  const dispatch = useModuleDispatch();
  const write = useWrite(tool);
  const isEnabled = canBeSet(tool);

  const change = (isOn: boolean) => {
    if (!isOn) write(highAltitude.off);
    else if (isKnown) write(highAltitude.on);
    else {
      setLastTime(false);
      setTelling(true);
    }
  };
  const confirm = () => {
    write(highAltitude.on);
    if (isLastTime) dispatch(sharedActions.updateHighAltitudeModeModalKeyList(tool.id));
  };
  return (
    <>
      <SwitchCell
        text={tc("toolDetail.favoriteMode.highAltitudeMode.title")}
        value={isInHighAltitudeMode(tool)}
        onValueChange={change}
        disabled={!isEnabled}
        greyOut={!isEnabled}
      />
      {isTelling && (
        <Confirmation
          type="info"
          title={tc("modal.highAltitudeMode.title")}
          body={tc("modal.highAltitudeMode.content")}
          buttonTypes={["secondary"]}
          onConfirm={confirm}
          onClose={() => setTelling(false)}
        >
          <TavikCheckbox
            text={tc("modal.doNotShowAgain")}
            checked={isLastTime}
            onPress={setLastTime}
            style={styles.checkbox}
          />
        </Confirmation>
      )}
    </>
  );
}

const styles = StyleSheet.create({ checkbox: { marginTop: margin.normal } });
