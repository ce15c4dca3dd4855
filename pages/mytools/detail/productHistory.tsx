import { ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { colorScale } from "#/common/looks/palettes";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { ConsumerTool, ERepairStatusHistory } from "#/foundation/api/myTools";
import { useAppSelector } from "#/foundation/store/hooks";
import { dateFormat, dateFormatMessage } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";

import { repairStatusText, repairSteps } from "../repairs";
import { StepChain } from "../stepChain";
import { coverOf, isCharger, runsFromManufacture } from "../warranty";
import { Collapsible } from "./collapsible";

/** What has happened to a registered tool since it was made. */
export function ProductHistory({ tool }: { tool: ConsumerTool }) {
  const cover = coverOf(tool);
  const running = tool.activeERepairStatusHistories ?? [];
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.facts}>
        <Text style={looks.body}>{`${I18n.t("components.sn")} ${tool.serialNum ?? ""}`}</Text>
        <Text style={looks.body}>{cover.label + (dateFormat(cover.end) ?? "")}</Text>
        {isCharger(tool) && (
          <Text style={looks.body}>
            {I18n.t("eRepair.manufacturingDate") + (tool.manufacturingDate ?? "")}
          </Text>
        )}
      </View>
      {running.length > 0 && <Repair isRunning history={running} />}
      {tool.doneERepairStatusHistories?.map((history, at) => (
        <Repair key={at} history={history} />
      ))}
      <Purchase tool={tool} />
    </ScrollView>
  );
}

interface RepairProps {
  history: readonly ERepairStatusHistory[];
  isRunning?: boolean;
}

const Repair = ({ history, isRunning }: RepairProps) => (
  <Collapsible title={I18n.t("productDetail.onlineRepair")}>
    <View style={styles.band}>
      <StepChain
        steps={repairSteps(history)}
        spacing={20}
        activeColor={isRunning ? colorScale.TAVIK_BLUE_50 : colorScale.TAVIK_GRAY_80}
        inactiveColor={isRunning ? colorScale.TAVIK_GRAY_45 : colorScale.TAVIK_GRAY_80}
      >
        {({ StatusDate, StatusText }, look) => (
          <View style={styles.step}>
            <Text style={[look, looks.medium]}>{dateFormatMessage(StatusDate)}</Text>
            <Text style={[look, looks.bold, styles.status]}>{repairStatusText(StatusText)}</Text>
          </View>
        )}
      </StepChain>
    </View>
  </Collapsible>
);

function Purchase({ tool }: { tool: ConsumerTool }) {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const hasNoInvoice = runsFromManufacture(tool, country);
  const purchased = hasNoInvoice
    ? I18n.t("myTools.invoice_not_uploaded")
    : dateFormatMessage(tool.purchaseDate);
  return (
    <Collapsible title={I18n.t("productDetail.fromSeller")}>
      <View style={styles.purchase}>
        <Text style={looks.body}>{`${I18n.t("myTools.purchase_date")}: ${purchased ?? ""}`}</Text>
        {hasNoInvoice && (
          <Text style={looks.body}>
            {`${I18n.t("myTools.manufacturingDate")}: ${dateFormatMessage(tool.manufacturingDateTime) ?? ""}`}
          </Text>
        )}
      </View>
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  facts: { gap: 4 },
  band: { paddingVertical: 8, backgroundColor: colors.card },
  step: { flexDirection: "row", gap: 10 },
  status: { flex: 1 },
  purchase: { ...lines.below, paddingVertical: 12, gap: 4 },
});
