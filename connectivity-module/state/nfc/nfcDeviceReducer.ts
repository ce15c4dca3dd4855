import type { CapabilityName } from "../../vocabulary/nfcCapabilities";
import { reducerOf } from "../reducers";
import type { CapabilityValues, NfcSettings } from "../tool/capabilities";
import { withStatus } from "../tool/changes";
import type { DeviceRecord } from "../tool/record";
import { mergeServiceRecords } from "../tool/serviceRecords";
import { formatFailures } from "./failures";
import { mergeValues } from "./mergeValues";
import { clutchCount, usageAtService } from "./serviceReminder";

/** The service interval of a tool whose reminder the app keeps, in counts of its clutch. */
const cycle = 289_000;

/** What the tool will hold once the settings are written. */
const draftOf = ({ capabilities }: DeviceRecord, settings: NfcSettings) =>
  Object.fromEntries(
    Object.entries(settings).map(([name, change]) => [
      name,
      mergeValues(capabilities[name as CapabilityName]?.value, change),
    ]),
  ) as CapabilityValues;

const endWrite = (tool: DeviceRecord) =>
  withStatus(tool, { writingCapabilities: false, writingDraft: undefined });

function withService(
  tool: DeviceRecord,
  toolUsageCounter: number,
  maintenanceDatetime?: number,
): DeviceRecord {
  const { serviceRecords = [] } = tool;
  const service = {
    maintenanceIndex: serviceRecords.length + 1,
    toolUsageCounter,
    maintenanceDatetime,
  };
  return { ...tool, serviceRecords: [...serviceRecords, service] };
}

/** The changes that only the records of NFC tools go through. */
export const nfcDeviceReducer = reducerOf<DeviceRecord>({
  "nfc/TOOL_WRITE": (tool, { caps }) =>
    withStatus(tool, {
      writingCapabilities: true,
      writingDraft: { capabilities: draftOf(tool, caps) },
      hideToolStandbyModal: false,
    }),
  "nfc/TOOL_WRITE_SUCCESSFUL": endWrite,
  "nfc/NFC_TOOL_WRITE_FAILED": endWrite,
  "tool/NFC_TOOL_CLOSE_STANDBY_MODAL": (tool, { donotShowAgain }) => ({
    ...withStatus(tool, { hideToolStandbyModal: true }),
    donotShowToolStandbyModal: donotShowAgain,
  }),

  "tool/SWITCH_SIMULATE_SERVICE_REMINDER_SUCCESSFUL": (tool, { curValue }) => ({
    ...tool,
    simulateServiceReminderSetting: {
      enabled: curValue,
      cycleStartValue: clutchCount(tool),
      cycle,
    },
  }),
  "tool/RESET_SIMULATE_SERVICE_REMINDER_SUCCESSFUL"(tool) {
    const setting = tool.simulateServiceReminderSetting;
    const cycleStartValue = clutchCount(tool);
    return {
      ...withService(tool, cycleStartValue, Date.now()),
      simulateServiceReminderSetting: setting && { ...setting, cycleStartValue },
    };
  },
  "tool/RESET_SERVICE_REMINDER_SUCCESSFUL"(tool, { timestamp }) {
    const usage = usageAtService(tool.capabilities.RUNTIME_MOTOR_COUNTER?.value);
    const { serviceRecords = [] } = tool;
    const latest = serviceRecords.at(-1);
    if (latest?.toolUsageCounter !== usage || latest.maintenanceDatetime)
      return withService(tool, usage, timestamp);
    // The tool had counted this service already, see `isServicedUnnoticed`.
    const dated = { ...latest, maintenanceDatetime: timestamp };
    return { ...tool, serviceRecords: [...serviceRecords.slice(0, -1), dated] };
  },

  "tool/DISPLAY_REFRESH_BUBBLE": (tool) => ({ ...tool, isRefreshBubbleShow: true }),
  "tool/CLOSE_REFRESH_BUBBLE": (tool) => ({ ...tool, isRefreshBubbleShow: false }),
  GET_NFC_FAILURE_MEMORY: (tool, { failures }) => ({ ...tool, failures: formatFailures(failures) }),
  GET_NFC_SERVICE_RECORD_FROM_CLOUD: (tool, { serviceRecordsFromCloud }) => ({
    ...tool,
    serviceRecords: mergeServiceRecords(tool.serviceRecords, serviceRecordsFromCloud),
  }),
  "tool/UPDATE_GEOLOCATION": (tool, { geolocation }) => ({ ...tool, geolocation }),
});
