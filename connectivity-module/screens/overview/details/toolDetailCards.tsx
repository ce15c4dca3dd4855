import { type ComponentType, memo } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { type ModuleTextKey, tc } from "../../../host/texts";
import { commonActions, type PageRequest } from "../../../state/common/common";
import { useModuleDispatch, useTool } from "../../../state/hooks";
import type { DeviceRecord } from "../../../state/tool/record";
import { getNumberOfUnreadAlert } from "../../../state/tool/selectors";
import {
  TavikICAlertWarning,
  TavikICAnalysis,
  TavikICConfigurationWrench,
  TavikICMyProduct,
} from "../../../ui/icons";
import { padding, TrlonIconSize } from "../../../ui/looks";
import { TextIconCard } from "../../../ui/textIconCard";
import type { CardItem } from "../../../ui/toolUIConfig";
import { ConnectivityColors } from "../../../vocabulary/palette";

const { black, tavikBlue90, tavikGreen90, tavikRed60, tavikRed75, tavikYellow90, white } =
  ConnectivityColors;

/** Leads to what a tool has told of itself. */
interface Card {
  title: ModuleTextKey;
  Icon: ComponentType<{ size: number; color: string }>;
  color: string;
  page: (id: string) => PageRequest;
  /** How much of it the member has not seen. */
  countNew?: (tool: DeviceRecord) => number;
}

const infoPage = (tab: 0 | 1 | 2) => (id: string) =>
  commonActions.navigateToPage("toolInfoPage", { id, tab });

const cards: Partial<Record<CardItem["value"], Card>> = {
  AlertsCard: {
    title: "toolDetail.alerts.title",
    Icon: TavikICAlertWarning,
    color: tavikRed75,
    page: (id) => commonActions.navigateToPage("toolAlertsPage", { id }),
    countNew: getNumberOfUnreadAlert,
  },
  UsageDataCard: {
    title: "toolDetail.usageData",
    Icon: TavikICAnalysis,
    color: tavikBlue90,
    page: infoPage(0),
  },
  ToolInfoCard: {
    title: "toolDetail.toolInfo",
    Icon: TavikICMyProduct,
    color: tavikYellow90,
    page: infoPage(1),
  },
  MaintenanceCard: {
    title: "toolDetail.maintenance",
    Icon: TavikICConfigurationWrench,
    color: tavikGreen90,
    page: infoPage(2),
  },
};

interface ToolDetailCardsProps {
  /** Of the tool. */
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
    {items.map(({ value }) => {
      const card = cards[value];
      return card && <ToolDetailCard key={value} id={id} card={card} />;
    })}
  </ScrollView>
));

function ToolDetailCard({ id, card }: { id: string; card: Card }) {
  const { title, Icon, color, page, countNew = () => 0 } = card;
  const badge = useTool(id, countNew);
  const dispatch = useModuleDispatch();
  return (
    <TextIconCard
      title={tc(title)}
      icon={<Icon size={TrlonIconSize.xxlarge} color={black} />}
      badge={badge}
      style={{ backgroundColor: color }}
      badgeStyle={styles.badge}
      onPress={() => dispatch(page(id))}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, backgroundColor: white },
  cards: { flexGrow: 1, paddingVertical: padding.small, paddingHorizontal: padding.xxxsmall },
  badge: { backgroundColor: tavikRed60 },
});
