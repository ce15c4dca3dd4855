import { toolWith } from "../../catalogue/products";
import { loginState } from "../common/selectors";
import { isToolPageMount } from "../pages";
import type { ConnectivityRootState, ModuleAction } from "../rootState";
import type { DeviceRecord } from "../tool/record";
import { isServiced } from "../tool/reminders";
import { bluetoothSettingEvents, nfcSettingEvents } from "./settingEvents";

// The names of the module's page views and events in the host's analytics.

interface Surroundings {
  /** The tool that the action is about. */
  tool: DeviceRecord | undefined;
  state: ConnectivityRootState;
}

type NamesByType = {
  readonly [Type in ModuleAction["type"]]?: (
    action: Extract<ModuleAction, { type: Type }>,
    surroundings: Surroundings,
  ) => readonly string[];
};

const infoTabs = ["Tool Usage Page", "Tool Info Page"];
const ofTool = (page: string, { tool }: Surroundings) => [`${page} ${tool?.toolName ?? ""}`];

const views: NamesByType = {
  ENTER_CONNECTIVITY: (_entry, { state }) => [
    `Connected Tools Page ${loginState(state) ? "online" : "offline"}`,
  ],
  "addToolsPage/MOUNT": () => ["Add Tool Page"],
  "tool/InfoPage/TAB_SWITCHED": ({ index }, surroundings) =>
    ofTool(infoTabs[index] ?? "Tool Service Page", surroundings),
  "device/CLEAR_DISCLAIMER_MODAL": (_closed, surroundings) =>
    ofTool("Limited Warranty Page", surroundings),
  "tool/SERVICE_MAINTENANCE_PAGE/MOUNT": () => [],
};

const maintenanceReset = (_reset: ModuleAction, { tool }: Surroundings) =>
  tool && (isServiced(tool.eloNumber) || toolWith(tool.eloNumber)?.hasReminderInApp)
    ? ["tool_reset_maintenance_reminder"]
    : [];

const events: NamesByType = {
  "landingPage/EMPTY_VIEW_BUTTON_TAPPED": () => ["add_tool_first_time"],
  "landingPage/ADD_TOOLS_BUTTON_TAPPED": () => ["add_tool_subsequent"],
  "device/CONNECTED_TO_DEVICE": () => ["tool_connected"],
  "device/RESET_FACTORY_SUCCESSFUL": () => ["tool_reset_factory"],
  "device/RESET_ELV_REMINDER_SUCCESSFUL": () => ["tool_reset_elv_reminder"],
  "device/RESET_REMINDER_CURRENT_VALUE_SUCCESSFUL": maintenanceReset,
  "tool/RESET_SIMULATE_SERVICE_REMINDER_SUCCESSFUL": maintenanceReset,
  "device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL": ({ capabilities }) =>
    bluetoothSettingEvents(capabilities),
  "nfc/TOOL_WRITE_SUCCESSFUL": ({ capabilities }) => nfcSettingEvents(capabilities),
};

const namesFrom = (table: NamesByType) =>
  new Map(Object.entries(table)) as ReadonlyMap<
    string,
    (action: ModuleAction, surroundings: Surroundings) => readonly string[]
  >;
const viewsByType = namesFrom(views);
const eventsByType = namesFrom(events);

export function viewsOf(action: ModuleAction, surroundings: Surroundings): readonly string[] {
  const named = viewsByType.get(action.type);
  if (named) return named(action, surroundings);
  // All other pages of a tool are named alike: "tool/DetailPage/MOUNT" counts as "toolDetailPage".
  return isToolPageMount(action)
    ? ofTool(action.type.replace("/MOUNT", "").replace("/", ""), surroundings)
    : [];
}

export const eventsOf = (action: ModuleAction, surroundings: Surroundings): readonly string[] =>
  eventsByType.get(action.type)?.(action, surroundings) ?? [];
