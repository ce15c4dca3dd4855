import { useEffect } from "react";
import { View } from "react-native";

import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { pageActions } from "#/connectivity-module/state/pages";
import { HeaderDivider } from "#/connectivity-module/ui/headerDivider";
import { body } from "#/connectivity-module/ui/looks";
import { TavikTitle } from "#/connectivity-module/ui/tavikTitle";
import { ToolTitle } from "#/connectivity-module/ui/toolTitle";
import { useModuleParams } from "#/connectivity-module/ui/useModuleNavigation";

import { toolScreen } from "../../features/frame/toolScreen";
import { ServiceSection } from "./serviceSection";
import { ToolSection } from "./toolSection";
import { UsageSection } from "./usageSection";

const titles = ["toolDetail.usageData", "toolDetail.toolInfo", "toolDetail.maintenance"] as const;

/** What a tool has to tell: how it was used, what it is, or how it was serviced. */
export default toolScreen(function ToolInformationPage({ tool }) {
  const { id } = tool;
  const { tab: asked, isNav = false } = useModuleParams<"toolInfoPage">();
  // The host opens pages, too, and no compiler checks what it asks for.
  const tab = asked === 1 || asked === 2 ? asked : 0;
  const dispatch = useModuleDispatch();
  useEffect(() => {
    dispatch(pageActions.toolInfoPageTabSwitched(id, tab));
  }, [dispatch, id, tab]);
  const title = tc(titles[tab]);
  return (
    <View style={body}>
      {/* A tool's identity doesn't change, so this title has no icon to read the tool again. */}
      {tab === 1 ? (
        <>
          <TavikTitle title={title} />
          <HeaderDivider />
        </>
      ) : (
        <ToolTitle id={id} title={title} />
      )}
      {tab === 0 && <UsageSection tool={tool} />}
      {tab === 1 && <ToolSection tool={tool} />}
      {tab === 2 && <ServiceSection tool={tool} isJustServiced={isNav} />}
    </View>
  );
});
