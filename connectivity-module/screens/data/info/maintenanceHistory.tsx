import type { ReactNode } from "react";
import { Image, Pressable, StyleSheet, View } from "react-native";

import maintenanceIcon from "#/assets/images/maintenanceIcon.png";
import { Text } from "#/common/widgets/text";
import { getConfig } from "#/connectivity-module/host/config";
import { AppType } from "#/connectivity-module/host/host";
import { secondsToHmsFormat } from "#/connectivity-module/host/numbers";
import { tc } from "#/connectivity-module/host/texts";
import { TavikICLockClosed } from "#/connectivity-module/ui/icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { blurred } from "#/platform/blur";
import { scaleSizeW } from "#/platform/screen";

import { sampleHistory, type ServiceRow } from "./serviceHistory";

const texts = "toolDetail.informationDetail.maintenanceInfoDetail";

export function MaintenanceHistory({ rows }: { rows: readonly ServiceRow[] }) {
  const hasCrews = rows.some(({ isByCrew }) => isByCrew);
  // The motor's runtime is only for those who service tools. They use the service crews' app.
  const hasRuntime = getConfig().appType === AppType.SELLER_APP;
  return (
    <View>
      <Row>
        <Cell text={tc(`${texts}.maintenance`)} />
        <Cell text={tc(`${texts}.date`)} />
        {hasRuntime && <Cell text={tc(`${texts}.motorRuntime`)} />}
      </Row>
      {rows.map(({ index, date, runtime, isByCrew }) => (
        <Row key={index}>
          <Cell text={index} />
          {hasCrews && (
            <View style={styles.crew}>
              {isByCrew && <Image source={maintenanceIcon} style={styles.crewSign} />}
            </View>
          )}
          <Cell text={date ?? tc("error.notAvailable")} />
          {hasRuntime && (
            <Cell
              text={runtime === undefined ? tc("error.notAvailable") : secondsToHmsFormat(runtime)}
            />
          )}
        </Row>
      ))}
    </View>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <>
    <View style={styles.row}>{children}</View>
    <TableCellDivider />
  </>
);

const Cell = ({ text }: { text: string }) => <Text style={styles.cell}>{text}</Text>;

/** In place of the history while nobody is logged in. */
export const LockedHistory = ({ onLogIn }: { onLogIn: () => void }) => (
  <View>
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.blurred}>
      <MaintenanceHistory rows={sampleHistory} />
    </View>
    <Pressable role="button" style={styles.lock} onPress={onLogIn}>
      <TavikICLockClosed size={TrlonIconSize.xxxlarge} color={ConnectivityColors.lightBlue} />
      <Text style={styles.lockText}>{tc(`${texts}.maintenanceHistory`)}</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    height: scaleSizeW(60),
    backgroundColor: ConnectivityColors.white,
  },
  cell: { ...TrlonTextStyles.regular.normal, flex: 1, textAlign: "center" },
  crew: { width: scaleSizeW(100), paddingLeft: scaleSizeW(10) },
  crewSign: { width: scaleSizeW(90), height: scaleSizeW(30) },
  blurred: { ...blurred, overflow: "hidden" },
  lock: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    gap: margin.xsmall,
    padding: padding.normal,
  },
  lockText: { ...TrlonTextStyles.medium.normal, textAlign: "center" },
});
