import { type ComponentType, useEffect, useEffectEvent } from "react";
import { View } from "react-native";

import { useInSight } from "../../../../common/overlays/layers";
import { useTool } from "../../../state/hooks";
import type { DeviceRecord } from "../../../state/tool/record";
import { body } from "../../../ui/looks";
import { useModuleNavigation, useModuleParams } from "../../../ui/useModuleNavigation";

/** A page of one tool, drawn from its record. It leads back when the tool is no longer in the list. */
export const toolScreen = (Screen: ComponentType<{ tool: DeviceRecord }>) =>
  function ToolScreen() {
    const { id } = useModuleParams<"toolDetailsPage">();
    const tool = useTool(id, (record) => record);
    return tool ? <Screen tool={tool} /> : <WayBack />;
  };

function WayBack() {
  const navigation = useModuleNavigation();
  const isInSight = useInSight();
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (isInSight) leave();
  }, [isInSight]);
  return <View style={body} />;
}
