import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { getConfig } from "#/connectivity-module/host/config";
import { formatTime } from "#/connectivity-module/host/dates";
import { geolocationInfo } from "#/connectivity-module/state/common/selectors";
import { useModuleSelector } from "#/connectivity-module/state/hooks";
import type { ToolSnapshot } from "#/connectivity-module/state/iot/iot";
import { fixedTexts } from "#/connectivity-module/ui/fixedTexts";
import { margin, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

const { environment, geolocation, history, tool } = fixedTexts.diagnostics;

/** The environment, the last position of the phone, and the tool data still queued for the tools' cloud. */
export function Diagnostics() {
  const { latitude, longitude, accuracy, time } = useModuleSelector(geolocationInfo) ?? {};
  const waiting = useModuleSelector(({ connectivity }) => connectivity.iot.historyDataToSync);
  return (
    <View style={styles.all}>
      <Text style={TrlonTextStyles.bold.large}>{`${environment}: ${getConfig().env}`}</Text>
      <Text style={TrlonTextStyles.bold.large}>{geolocation}</Text>
      <Facts facts={{ latitude, longitude, accuracy, time: formatTime(time) }} />
      <TableCellDivider />
      <Text style={TrlonTextStyles.bold.large}>{history}</Text>
      {Object.entries(waiting).map(([key, snapshot]) => (
        <Snapshot key={key} snapshot={snapshot} />
      ))}
    </View>
  );
}

function Snapshot({ snapshot }: { snapshot: ToolSnapshot }) {
  const { codeName, id, toolName, ptId, eloNumber, baretoolNumber, serialNumber } = snapshot;
  const lastScannedDate = formatTime(snapshot.lastScannedDate);
  const updatedDate = formatTime(snapshot.updatedDate);
  const { trySync } = snapshot;
  const numbers = { id, toolName, ptId, eloNumber, baretoolNumber, serialNumber };
  return (
    <>
      <TableCellDivider />
      <Text style={TrlonTextStyles.bold.normal}>{`${tool}: ${codeName}`}</Text>
      <Facts facts={{ ...numbers, lastScannedDate, updatedDate, trySync }} />
    </>
  );
}

const Facts = ({
  facts,
}: {
  facts: Readonly<Record<string, string | number | null | undefined>>;
}) => (
  <Text selectable style={TrlonTextStyles.regular.small}>
    {Object.entries(facts)
      .map(([name, value]) => `${name}: ${value ?? "-"}`)
      .join("\n")}
  </Text>
);

const styles = StyleSheet.create({
  all: { gap: margin.xxsmall, padding: padding.normal, backgroundColor: ConnectivityColors.white },
});
