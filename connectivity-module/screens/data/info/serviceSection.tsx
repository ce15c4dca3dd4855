import { type ComponentType, useEffect, useEffectEvent } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import maintenanceReminderImage from "#/assets/images/maintenanceReminderImage.png";
import serviceComingSoon from "#/assets/images/serviceComingSoon.png";
import { Text } from "#/common/widgets/text";
import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import type { ServiceItem } from "#/connectivity-module/catalogue/toolUIConfig";
import { tc } from "#/connectivity-module/host/texts";
import { loginState } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { TavikMessageBanner } from "#/connectivity-module/ui/tavikMessageBanner";
import { PullToRead } from "#/connectivity-module/ui/toolTitle";
import { useHostLogin } from "#/connectivity-module/ui/useModuleNavigation";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { useToolPage } from "../../useToolPage";
import { countIn } from "../usage/logs";
import { UsageValueCard } from "../usage/usageValueCard";
import { LockedHistory, MaintenanceHistory } from "./maintenanceHistory";
import { countServices, historyOf, lastServiceDate } from "./serviceHistory";
import { HeaderLine, ToolHeader } from "./toolHeader";

const texts = "toolDetail.informationDetail";

interface ServiceProps {
  tool: DeviceRecord;
  /** The page opened by itself after a service was recorded. The tool's counter was read then, and isn't read again. */
  isJustServiced: boolean;
}

/** How often a tool was serviced, and when. */
export function ServiceSection({ tool, isJustServiced }: ServiceProps) {
  const isLoggedIn = useModuleSelector(loginState);
  const hasCounted = (countIn(tool.capabilities, "TOOL_MAINTENANCE_TOTAL_DONE") ?? 0) > 0;
  return (
    <>
      <ScrollView refreshControl={tool.isNfc ? <PullToRead id={tool.id} /> : undefined}>
        {getToolUIConfigByElo(tool.eloNumber).serviceInfo.map(({ value }) => {
          const Block = blocks[value];
          return <Block key={value} tool={tool} isJustServiced={isJustServiced} />;
        })}
      </ScrollView>
      {!isLoggedIn && hasCounted && (
        <TavikMessageBanner
          closable={false}
          messageBanner={{ type: "info", message: tc("messageBanner.maintenanceHistory") }}
        />
      )}
    </>
  );
}

const ComingSoon = () => (
  <View style={styles.comingSoon}>
    <Image source={serviceComingSoon} style={styles.comingSoonPicture} />
    <Text style={styles.advice}>{tc(`${texts}.comingSoon`)}</Text>
  </View>
);

function BasicInfo({ tool }: ServiceProps) {
  const isLoggedIn = useModuleSelector(loginState);
  return (
    <ToolHeader tool={tool}>
      {isLoggedIn && (countServices(tool) ?? 0) > 0 && (
        <HeaderLine
          label={`${texts}.maintenanceInfoDetail.lastServiceRecorded`}
          value={lastServiceDate(tool)}
        />
      )}
    </ToolHeader>
  );
}

function MaintenanceInfo({ tool, isJustServiced }: ServiceProps) {
  useToolPage("SERVICE_MAINTENANCE_PAGE", tool);
  const dispatch = useModuleDispatch();
  const readCounter = useEffectEvent(() => {
    if (tool.connected && !isJustServiced) dispatch(deviceActions.readServiceDoneCounter(tool)());
  });
  useEffect(() => readCounter(), []);

  const isLoggedIn = useModuleSelector(loginState);
  const openLogin = useHostLogin();
  const count = countServices(tool);
  return (
    <View style={styles.white}>
      <UsageValueCard
        title={tc(`${texts}.maintenanceInfoDetail.totalMaintenanceDone`)}
        value={count}
        contentStyle={styles.greenPanel}
      />
      <TableCellDivider space="both-sides" />
      {(count ?? 0) === 0 ? (
        <NeverServiced />
      ) : isLoggedIn ? (
        <MaintenanceHistory rows={historyOf(tool)} />
      ) : (
        <LockedHistory onLogIn={() => openLogin({ id: tool.id, tab: "2" })} />
      )}
    </View>
  );
}

const NeverServiced = () => (
  <>
    <Image source={maintenanceReminderImage} resizeMode="cover" style={styles.reminder} />
    <Text style={styles.advice}>
      {tc(`${texts}.maintenanceInfoDetail.toolMaintainedDescription`)}
    </Text>
  </>
);

const blocks: Record<ServiceItem["value"], ComponentType<ServiceProps>> = {
  EmptyView: ComingSoon,
  BasicInfo,
  MaintenanceInfo,
};

const { tavikBrownGray, tavikGreen90, white } = ConnectivityColors;

const styles = StyleSheet.create({
  comingSoon: { alignItems: "center", paddingTop: scaleSizeW(100), gap: scaleSizeW(28) },
  comingSoonPicture: { width: scaleSizeW(320), height: scaleSizeW(170) },
  white: { backgroundColor: white },
  greenPanel: { backgroundColor: tavikGreen90 },
  reminder: { width: "100%", height: scaleSizeW(220) },
  advice: {
    ...TrlonTextStyles.medium.normal,
    padding: padding.normal,
    color: tavikBrownGray,
    textAlign: "center",
  },
});
