import { asyncScheduler } from "rxjs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { eloNumbers } from "../../catalogue/products";
import { ModeOfOperation } from "../../nfc";
import { commonActions } from "../common/common";
import type { Environment } from "../environment";
import { moduleActions, type SavedSlices } from "../module";
import { createModuleStore } from "../moduleStore";
import { nfcActions } from "../nfc/nfc";
import { pageActions } from "../pages";
import type { ModuleAction } from "../rootState";
import type { Capabilities, CapabilityValues, NfcSettings } from "../tool/capabilities";
import { deviceActions } from "../tool/deviceActions";
import type { DeviceRecord, NfcToolData } from "../tool/record";
import { analyticsFlows } from "./analyticsFlows";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const tools = [
  { id: "a", toolName: "Hammer", eloNumber: eloNumbers.selvane, capabilities: {} },
  { id: "b", toolName: "Light", eloNumber: eloNumbers.halvek4, capabilities: {} },
] as unknown as [DeviceRecord, DeviceRecord];
const [hammer, light] = tools;

/** Runs the flows, and lists the names that reach the host's analytics. */
function counted(country = "IN") {
  const names: string[] = [];
  const environment = {
    scheduler: asyncScheduler,
    config: () => ({ country }),
    analyticsClient: {
      trackView: (name: string) => names.push(name),
      trackEvent: (name: string, { category }: { category: string }) =>
        names.push(`${category}: ${name}`),
    },
  } as unknown as Environment;
  const { dispatch } = createModuleStore(environment, analyticsFlows);
  dispatch(moduleActions.rehydrated({ devices: tools } as unknown as SavedSlices));
  dispatch(moduleActions.login({ token: "token" }));
  return { dispatch, names };
}

const to = deviceActions;
const written = (values: CapabilityValues) =>
  to.deviceCapabilitiesWriteSuccess(hammer)(
    Object.fromEntries(
      Object.entries<unknown>(values).map(([name, value]) => [name, { name, value }]),
    ) as Capabilities,
  );
const tapped = (settings: NfcSettings) =>
  nfcActions.nfcToolWriteSuccessful(hammer as unknown as NfcToolData, settings);
const resetBanner = { message: "", type: "success" } as const;

test.each<[string, ModuleAction, string[]]>([
  ["the list of tools", commonActions.enterConnectivity(), ["Connected Tools Page online"]],
  [
    "the same from the login page",
    commonActions.enterConnectivity(true),
    ["Connected Tools Page offline"],
  ],
  ["a tool's page", pageActions.toolPageMount("DetailPage", "a"), ["toolDetailPage Hammer"]],
  [
    "the page of a tool that has gone",
    pageActions.toolPageMount("HelpPage", "c"),
    ["toolHelpPage "],
  ],
  ["the page of its services", pageActions.toolPageMount("SERVICE_MAINTENANCE_PAGE", "a"), []],
  ["a page that closes", pageActions.toolPageUnmount("DetailPage", "a"), []],
  ["a tab", pageActions.toolInfoPageTabSwitched("a", 2), ["Tool Service Page Hammer"]],
  ["a press", pageActions.addToolsButtonTapped(), ["Connected Tools Page: add_tool_subsequent"]],
  [
    "a service",
    to.resetReminderCurrentValueSuccess(hammer)(resetBanner, 1),
    ["Hammer: tool_reset_maintenance_reminder"],
  ],
  ["that of another model", to.resetReminderCurrentValueSuccess(light)(resetBanner, 1), []],
  [
    "settings",
    written({
      POWERTRAIN_FAVORITE_MODE_MAX_SPEED: 3,
      POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME: 2,
      TOOL_WORKLIGHT_ON: false,
      TOOL_COMO_BATTERY_SAVER_ON: false,
      TOOL_REST_REMINDER_ON: true,
    }),
    [
      "Hammer: tool_favorite_mode_updated",
      "Hammer: tool_favorite_mode_updated",
      "Hammer: tool_worklight_off",
    ],
  ],
  [
    "settings of an NFC tool",
    tapped({
      SERVICE_REMINDER_SETTINGS: { isServiceReminderEnabled: 1, serviceReminderCommand: 1 },
      POWERTRAIN_MODE_OF_OPERATION: { modeOfOperation: ModeOfOperation.SOFT },
      IMPACT_CONTROL_SETTINGS: { impactControlModeId: 0 },
      POWER_GUARD: { isPowerGuardActivated: 0 },
    }),
    [
      "Hammer: tool_service_reminder_on",
      "Hammer: tool_reset_maintenance_reminder",
      "Hammer: tool_powertrain_mode_of_operation_soft_on",
      "Hammer: tool_power_guard_off",
    ],
  ],
])("the host counts %s, but not in Vietnam", (_what, action, expected) => {
  const { dispatch, names } = counted();
  dispatch(action);
  expect(names).toEqual(expected);
  const inVietnam = counted("VN");
  inVietnam.dispatch(action);
  expect(inVietnam.names).toEqual([]);
});

test("a tool counts as authorised once somebody has pressed its button", async () => {
  const { dispatch, names } = counted();
  dispatch(to.authorizeCountdown(hammer)());
  dispatch(to.appAuthorized(light)("LOW"));
  await vi.advanceTimersByTimeAsync(1000);
  dispatch(to.authorizeCountdown(hammer)());
  dispatch(to.appAuthorized(hammer)("LOW"));
  await vi.advanceTimersByTimeAsync(2000);
  expect(names).toEqual(["Hammer: tool_authorized"]);
});
