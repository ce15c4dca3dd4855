import type { StyleProp, ViewStyle } from "react-native";

import { findText, tc } from "#/connectivity-module/host/texts";
import { TavikICAlertSuccess, TavikICWrenchTighteningTorque } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { binsIn, type Logs } from "./logs";
import { Tile } from "./tile";

const icon = { size: TrlonIconSize.large, color: ConnectivityColors.black };
// Created once, so that the memoised tile renders again only when its texts change.
const okSign = <TavikICAlertSuccess {...icon} />;
const levelSign = <TavikICWrenchTighteningTorque {...icon} />;

interface JournalTileProps {
  logs: Logs;
  style?: StyleProp<ViewStyle>;
}

/** How many joints came out well, hard ones and soft ones. */
export function OkEventsTile({ logs, style }: JournalTileProps) {
  const [hard = 0, soft = 0] = binsIn(logs, "TIGHTENING_STATUS_HISTOGRAM");
  return (
    <Tile
      color="tavikRed95"
      icon={okSign}
      name={tc("toolDetail.journal.reportSection.okEvents")}
      value={hard + soft}
      style={style}
    />
  );
}

/** The torque level that was used most often. In a tie, the highest one counts. */
export function MostUsedLevelTile({ logs, style }: JournalTileProps) {
  const counts = binsIn(logs, "TIGHTENING_MODE_HISTOGRAM").map((count = 0) => count);
  const most = Math.max(0, ...counts);
  const level = counts.lastIndexOf(most) + 1;
  const levels = "toolDetail.informationDetail.usageInfoDetail.tighteningModeDistribution.level";
  return (
    <Tile
      color="tavikGreen95"
      icon={levelSign}
      name={findText(`${levels}${level === 10 ? "H" : level}`) ?? tc("error.notAvailable")}
      value={most}
      style={style}
    />
  );
}
