import { expect, test } from "vitest";

import type { Translation } from "#/common/text/tables";

import { toolNames } from "../catalogue/products";
import { en } from "../i18n/en";
import { findText, tc } from "./texts";

const textsOf = (entry: Translation, key = ""): [key: string, text: string][] =>
  typeof entry === "string"
    ? [[key, entry]]
    : Object.entries(entry).flatMap(([name, inner]) => textsOf(inner, `${key}.${name}`));

test("texts are found by key, and the compiler knows the keys", () => {
  expect(tc("toolDetail.commonAfterGlow.range", { range: "0-99" })).toBe("Ranging 0-99 seconds");
  expect(tc("toolDetail.alerts.deleteTextRight", { count: 1 })).toBe("alert message?");
  expect(tc("toolDetail.alerts.deleteTextRight", { count: 3 })).toBe("alert messages?");
  expect(findText("termsAndConditions.company.MY")).toBeUndefined();
  // @ts-expect-error misspelt
  expect(tc("common.onn")).toContain("missing");
});

test("texts hold exactly the placeholders that the screens fill", () => {
  const found = textsOf(en).flatMap(([key, text]) => {
    const names = [...text.matchAll(/%\{(\w+)\}/g)].map(([, name]) => name);
    return names.length > 0 ? [`${key.slice(1)}: ${names.join(" ")}`] : [];
  });
  expect(found).toEqual([
    "termsAndConditions.content: companyName",
    "toolDetail.commonAfterGlow.range: range",
    "toolDetail.maintenanceReminder.tooEarly: hours",
    "toolDetail.maintenanceReminder.staysOn: hours",
    "toolDetail.electronicAngleDetection.detail.range: range",
    "toolDetail.rpmAdjustment.prompt: rpmMinValue rpmMaxValue",
    "toolDetail.favoriteTorqueLevels.torqueLevel: level",
    "modal.permissionManager.rationale: appName",
    "modal.permissionManager.denied: appName",
    "modal.permissionManager.rationale_ble: appName",
    "modal.permissionManager.denied_ble: appName",
  ]);
  expect(textsOf(en).filter(([, text]) => text.trim() === "")).toEqual([]);
});

const battery = "socWarning tempWarning socError tempError";
const electronics = "powerPCBATempWarning powerPCBATempError";
const motor = "motorTempWarning motorTempError";
const readByNfc = "runtimeWarning tempError powerPCBATempError";

// Phones have stored these names with the alerts.
test.each([
  [
    "quorlen",
    `${battery} ${electronics} spindleCleaningDueWarning spindleReplacementDueWarning spindleStateDueWarning spindleStateError`,
  ],
  ["dalmet", `${battery} ${electronics} kickbackError`],
  [
    "halvek4",
    `${battery} ${electronics} ${motor} kickbackError restartProtectionError dropControlDetectionError`,
  ],
  [
    "selvane",
    `${electronics} ${motor} runtimePreWarning runtimeWarning cycleDurationError electronicsAlertsError restartProtectionError`,
  ],
  [
    "talura",
    `${electronics} runtimePreWarning runtimeWarning cycleDurationError elvDurationError electronicsAlertsError kickbackError restartProtectionError`,
  ],
  [
    "anx187",
    `${battery} ${electronics} filterCleanWarning electronicsAlertsError kickbackError restartProtectionError dropControlDetectionError`,
  ],
  ["wistel", readByNfc],
  ["zandorPlus", readByNfc],
  ["ombrel", readByNfc],
  ["lurit", readByNfc],
  ["noctarin", readByNfc],
] as const)("the alerts of %s keep their keys", (tool, names) => {
  const alerts = en.toolDetail.alerts.alertDetail[tool];
  expect(Object.keys(alerts).sort()).toEqual(names.split(" ").sort());
  expect(alerts.powerPCBATempError.contentNfc).toContain("cool down");
});

test("the help names tools as the catalogue does", () => {
  const { upComing: _, ...tools } = en.help.contents.compatibleTools;
  const known = Object.values(toolNames).flatMap((models) => Object.values<string>(models));
  expect(Object.values(tools).filter(({ name }) => !known.includes(name))).toEqual([]);
});
