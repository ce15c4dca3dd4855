import {
  TavikICAlertErrorFilled,
  TavikICAlertInfoFilled,
  TavikICAlertWarningFilled,
} from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import type { AlertCategory } from "#/connectivity-module/vocabulary/alerts";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

const { lightBlue, tavikRed50, tavikYellow85 } = ConnectivityColors;

type Sign = Readonly<{ Icon: typeof TavikICAlertInfoFilled; color: string }>;

const signs: Readonly<Partial<Record<string, Sign>>> = {
  NOTIFICATION: { Icon: TavikICAlertInfoFilled, color: lightBlue },
  WARNING: { Icon: TavikICAlertWarningFilled, color: tavikYellow85 },
  ERROR: { Icon: TavikICAlertErrorFilled, color: tavikRed50 },
} satisfies Record<AlertCategory, Sign>;

/** How serious an alert is, if that is known. */
export function AlertIcon({ type = "" }: { type?: string }) {
  const sign = signs[type];
  return sign ? <sign.Icon size={TrlonIconSize.large} color={sign.color} /> : null;
}
