import { ScrollView } from "react-native";

import { tc } from "#/connectivity-module/host/texts";
import { toolAvailable, toolNotAvailable } from "#/connectivity-module/state/devices/selectors";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { pageActions } from "#/connectivity-module/state/pages";
import { scanActions } from "#/connectivity-module/state/scan";
import { AccordionList } from "#/connectivity-module/ui/accordionList";
import { TavikICAddFrame } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { EmptyView } from "./emptyView";
import { useListedTools } from "./listedTools";
import { ToolList, ToolsAway } from "./toolList";

/** The member's Bluetooth tools: first those in range, then the others in a section that can be collapsed. */
export function BluetoothTab() {
  const near = useListedTools(toolAvailable);
  const away = useListedTools(toolNotAvailable);
  const dispatch = useModuleDispatch();
  if (near.length + away.length === 0) {
    const button = {
      text: tc("landing.connectTools"),
      icon: <TavikICAddFrame size={TrlonIconSize.large} color={ConnectivityColors.white} />,
      onPress: () => dispatch(pageActions.emptyViewButtonTapped()),
    };
    return (
      <ScrollView>
        <EmptyView button={button} />
      </ScrollView>
    );
  }
  const notAvailable = {
    title: tc("landing.toolsNotAvailable"),
    component: <ToolsAway tools={away} />,
  };
  return (
    <ToolList
      tools={near}
      onRefresh={() => dispatch(scanActions.restartScan())}
      ListFooterComponent={<AccordionList sections={[notAvailable]} activeIndex={[0]} />}
    />
  );
}
