import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { AppType, host } from "#/connectivity-module/host/host";
import type { Capabilities, CapabilityValues } from "#/connectivity-module/state/tool/capabilities";

import { draftService } from "./draftService";

const now = 1_000_000;
beforeEach(() => void vi.useFakeTimers({ now }));
afterEach(() => {
  vi.useRealTimers();
  host.options = undefined;
});

const toolWith = (values: CapabilityValues, maintenances: readonly number[] = []) => ({
  id: "a",
  ptId: "a",
  toolName: "",
  eloNumber: "",
  capabilities: Object.fromEntries(
    Object.entries(values).map(([name, value]: [string, unknown]) => [name, { name, value }]),
  ) as Capabilities,
  serviceRecords: maintenances.map((maintenanceIndex) => ({
    maintenanceIndex,
    toolUsageCounter: 0,
  })),
});

test.each([
  [
    "knows what the tool has counted",
    toolWith(
      {
        TOOL_MAINTENANCE_TOTAL_DONE: 2,
        MOTOR_CURRENT_HISTOGRAM: [40, 50, 600, 1200, 0, null, 0, 3],
      },
      [1],
    ),
    { maintenanceIndex: 3, toolUsageCounter: 3 },
  ],
  ["follows those on record", toolWith({}, [1, 4, 2]), { maintenanceIndex: 5 }],
  ["is the first one otherwise", toolWith({}), { maintenanceIndex: 1 }],
])("a maintenance %s", (_what, tool, draft) => {
  expect(draftService(tool, "crew")).toStrictEqual({ ...draft, maintenanceDatetime: now });
});

test("a service crew signs what it has maintained", () => {
  host.options = {
    I18n: { locale: "en", translations: {} },
    config: { appType: AppType.SELLER_APP },
  };
  expect(draftService(toolWith({}), "crew")).toEqual({
    maintenanceIndex: 1,
    maintenanceDatetime: now,
    trloUserId: "crew",
    serviceCrew: {},
  });
});
