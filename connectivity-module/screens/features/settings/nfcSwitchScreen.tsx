import { tc } from "../../../host/texts";
import { useModuleDispatch } from "../../../state/hooks";
import { deviceActions } from "../../../state/tool/deviceActions";
import type { DeviceRecord } from "../../../state/tool/record";
import { SwitchCell } from "../../../ui/switchCell";
import { ToolFeatureFunctionDescription } from "../../../ui/toolFeatureFunctionDescription";
import type { ToolPage } from "../../../vocabulary/actionTypes";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { useToolPage } from "../../useToolPage";

interface NfcSwitch {
  page: ToolPage;
  texts: "powerGuard" | "buzzerSound" | "kickbackControl";
  isOn: (tool: DeviceRecord) => boolean;
  change: "switchPowerGuard" | "switchBuzzerSound" | "switchKickbackControl";
}

/** The page of a function that an NFC tool has or has not. A change waits for the next tap. */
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
