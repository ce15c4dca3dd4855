import type { ComponentType } from "react";

import { useTool } from "#/connectivity-module/state/hooks";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { useModuleParams } from "#/connectivity-module/ui/useModuleNavigation";

import { WayBack } from "../../wayBack";

/** A page of one tool, drawn from its record. It leads back when the tool is no longer in the list. */
export const toolScreen = (Screen: ComponentType<{ tool: DeviceRecord }>) =>
  function ToolScreen() {
    const { id } = useModuleParams<"toolDetailsPage">();
    const tool = useTool(id, (record) => record);
    return tool ? <Screen tool={tool} /> : <WayBack />;
  };
