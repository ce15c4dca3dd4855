import { type ComponentType, memo } from "react";
import { ScrollView, StyleSheet } from "react-native";

import type { CardItem } from "#/connectivity-module/catalogue/toolUIConfig";
import { type ModuleTextKey, tc } from "#/connectivity-module/host/texts";
import { commonActions, precheckForAction } from "#/connectivity-module/state/common/common";
import { useModuleDispatch, useTool } from "#/connectivity-module/state/hooks";
import { journalActions } from "#/connectivity-module/state/journal/journal";
import type { ModuleAction } from "#/connectivity-module/state/rootState";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { getNumberOfUnreadAlert } from "#/connectivity-module/state/tool/selectors";
import {
  TavikICAlertWarning,
  TavikICAnalysis,
  TavikICCalendar,
  TavikICConfigurationWrench,
  TavikICMyProduct,
} from "#/connectivity-module/ui/icons";
import { padding, TrlonIconSize } from "#/connectivity-module/ui/looks";
import { TextIconCard } from "#/connectivity-module/ui/textIconCard";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

const {
  black,
  tavikBlue90,
  tavikGreen90,
  tavikRed60,
  tavikRed75,
  tavikTurquoise90,
  tavikYellow90,
  white,
} = ConnectivityColors;

/** Opens a page with data of the tool. */
interface Card {
  title: ModuleTextKey;
  Icon: ComponentType<{ size: number; color: string }>;
  color: string;
  open: (id: string) => ModuleAction;
  /** How many entries the member has not seen yet. */
  countNew?: (tool: DeviceRecord) => number;
}

const infoPage = (tab: 0 | 1 | 2) => (id: string) =>
  commonActions.navigateToPage("toolInfoPage", { id, tab });

const cards: Record<CardItem["value"], Card> = {
  AlertsCard: {
    title: "toolDetail.alerts.title",
    Icon: TavikICAlertWarning,
    color: tavikRed75,
    open: (id) => commonActions.navigateToPage("toolAlertsPage", { id }),
    countNew: getNumberOfUnreadAlert,
  },
  UsageDataCard: {
    title: "toolDetail.usageData",
    Icon: TavikICAnalysis,
    color: tavikBlue90,
    open: infoPage(0),
  },
  ToolInfoCard: {
    title: "toolDetail.toolInfo",
    Icon: TavikICMyProduct,
    color: tavikYellow90,
    open: infoPage(1),
  },
  MaintenanceCard: {
    title: "toolDetail.maintenance",
    Icon: TavikICConfigurationWrench,
    color: tavikGreen90,
    open: infoPage(2),
  },
  JournalCard: {
    title: "toolDetail.journal.title",
    Icon: TavikICCalendar,
    color: tavikTurquoise90,
    // The journal comes from the cloud, which needs a login.
    open: (id) =>
      precheckForAction(journalActions.enterJournalTapped(id), undefined, { checkNetwork: false }),
  },
};

interface ToolDetailCardsProps {
  id: string;
  items: readonly CardItem[];
}

export const ToolDetailCards = memo(({ id, items }: ToolDetailCardsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.cards}
  >
    {items.map(({ value }) => (
      <ToolDetailCard key={value} id={id} card={cards[value]} />
    ))}
  </ScrollView>
));

function ToolDetailCard({ id, card }: { id: string; card: Card }) {
  const { title, Icon, color, open, countNew = () => 0 } = card;
  const badge = useTool(id, countNew);
  const dispatch = useModuleDispatch();
  return (
    <TextIconCard
      title={tc(title)}
      icon={<Icon size={TrlonIconSize.xxlarge} color={black} />}
      badge={badge}
      style={{ backgroundColor: color }}
      badgeStyle={styles.badge}
      onPress={() => dispatch(open(id))}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, backgroundColor: white },
  cards: { flexGrow: 1, paddingVertical: padding.small, paddingHorizontal: padding.xxxsmall },
  badge: { backgroundColor: tavikRed60 },
});
