import { secondsToHmsFormat } from "#/connectivity-module/host/numbers";
import { tc } from "#/connectivity-module/host/texts";

import { countIn, type Logs } from "./logs";
import { UsageValueCard } from "./usageValueCard";

interface RuntimeCardProps {
  logs: Logs;
  isNfc?: boolean;
}

export function RuntimeCard({ logs, isNfc }: RuntimeCardProps) {
  const tenthsOfSeconds = countIn(logs, isNfc ? "RUNTIME_MOTOR_COUNTER" : "MOTOR_TOTAL_RUNTIME");
  return (
    <UsageValueCard
      title={tc("toolDetail.informationDetail.usageInfoDetail.motorRuntime")}
      value={
        tenthsOfSeconds === undefined
          ? tc("error.notAvailable")
          : secondsToHmsFormat(tenthsOfSeconds / 10)
      }
    />
  );
}
