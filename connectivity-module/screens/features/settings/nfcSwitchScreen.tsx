import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";
import type { ToolPage } from "#/connectivity-module/vocabulary/actionTypes";

import { useToolPage } from "../../useToolPage";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";

interface NfcSwitch {
  page: ToolPage;
  texts: "powerGuard" | "buzzerSound" | "kickbackControl";
  isOn: (tool: DeviceRecord) => boolean;
  change: "switchPowerGuard" | "switchBuzzerSound" | "switchKickbackControl";
}

/** A page that switches one function of an NFC tool on or off. A change waits for the next tap. */
export const nfcSwitchScreen = ({ page, texts, isOn, change }: NfcSwitch) =>
  toolScreen(({ tool }) => {
    useToolPage(page, tool);
    const dispatch = useModuleDispatch();
    const title = `toolDetail.${texts}.title` as const;
    const { uid = "" } = tool;
    return (
      <SettingPage tool={tool} title={title}>
        <SwitchCell
          text={tc(title)}
          value={isOn(tool)}
          onValueChange={(enabled) => dispatch(deviceActions[change](tool)(uid, enabled))}
        />
        <ToolFeatureFunctionDescription description={tc(`toolDetail.${texts}.description`)} />
      </SettingPage>
    );
  });
