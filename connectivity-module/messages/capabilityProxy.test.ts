import { expect, test } from "vitest";

import { fromHex } from "../link/hex";
import type { CapabilityName } from "../vocabulary/capabilities";
import { CapabilityMap, type ToolCapability } from "../vocabulary/tools";
import { CapabilityProxy } from "./capabilityProxy";
import { FeatureFavoriteModeKickbackHammer } from "./settings/favouriteMode";

test("each capability shows what the tool told last, and an odd value counts as none", () => {
  const define = (name: CapabilityName): [CapabilityName, ToolCapability] => [
    name,
    { name, readable: true, writeable: true },
  ];
  const known = new FeatureFavoriteModeKickbackHammer().decode(fromHex("2001"));
  const on = "TOOL_FAVORITE_MODE_HAMMER_KICKBACK_ON";
  const sensitivity = "TOOL_FAVORITE_MODE_HAMMER_KICKBACK_SENSITIVITY";
  const capabilities = new CapabilityProxy(
    new Map([on, sensitivity, "TOOL_LOCK"].map((name) => [name as CapabilityName, known])),
    new CapabilityMap([define(on), define(sensitivity), define("BATTERY_LEVEL")]),
  );

  expect([...capabilities.values()]).toEqual([
    { ...define(on)[1], value: true, timestamp: known.timestamp },
    define(sensitivity)[1],
    define("BATTERY_LEVEL")[1],
  ]);
  expect(capabilities.get("TOOL_LOCK")).toBeUndefined();
});
