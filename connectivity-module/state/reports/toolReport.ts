import { alertKeys } from "../../vocabulary/alerts";
import { version as mobileApp } from "../../vocabulary/version";
import { getManufacturingDateBySerialNumber } from "../tool/manufacturingDate";
import { selectToolUuid } from "../tool/selectors";
import { bluetoothReport } from "./bluetoothReport";
import { nfcReport } from "./nfcReport";
import { type ReportedTool, unlessEmpty } from "./reportedTool";

/** The cloud does not care who reminds of the service. */
const alertType = (key: string) =>
  key === alertKeys.WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME_MOCK
    ? alertKeys.WARNING_POWERTRAIN_EVENT_MOTOR_TOTAL_RUNTIME
    : key;

/**
 * What the tools' cloud is told of a tool. `undefined` is left out on the way, `null` is told.
 * `ptId`: the tool's own, encrypted.
 */
export function toolReport(tool: ReportedTool, ptId: string, mobileClientId: string) {
  const { geolocation, toolAlerts = tool.isNfc ? [] : undefined } = tool;
  const { version, dataLogs, ...own } = tool.isNfc ? nfcReport(tool) : bluetoothReport(tool);
  return {
    ptId,
    eloNumber: tool.eloNumber,
    baretoolNumber: tool.baretoolNumber,
    serialNumber: tool.serialNumber,
    uuid: selectToolUuid(tool),
    factoryName: tool.toolName,
    lastSeenDateTime: tool.lastSeenDate,
    manufacturingDate: getManufacturingDateBySerialNumber(tool.serialNumber) ?? null,
    mobileClientId,
    ...own,
    version: { ...version, hardware: version.hardware || undefined, mobileApp },
    alerts: toolAlerts?.map(({ key, date }) => ({ type: alertType(key), eventTime: date })),
    serviceRecords: unlessEmpty(tool.serviceRecords),
    dataLogs: { ...dataLogs, failures: unlessEmpty(tool.failures) },
    geolocation: geolocation
      ? {
          latitude: geolocation.latitude,
          longitude: geolocation.longitude,
          coordinateAccuracy: geolocation.accuracy,
        }
      : undefined,
    recordedDatetime: tool.updatedDate,
  };
}
