import { expect, test } from "vitest";

import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import { tc } from "#/connectivity-module/host/texts";
import { settingRows, settingText } from "#/connectivity-module/screens/overview/cells/settingRows";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";

import { app } from "./bluetooth/app";
import { member } from "./nfc/member";

/** The rows on the tool's page that lead to settings, as the member reads them. */
const rowsOf = (tool: DeviceRecord) =>
  getToolUIConfigByElo(tool.eloNumber).detail.feature.flatMap((item) => {
    const { type, value: name } = item;
    if (type === "separator") return [];
    if (name === "FeatureDisableBroadcasting" || name === "FeatureHighAltitudeMode") return [];
    const text = settingText(tool, name, item.needsOneOf);
    return text === undefined ? [] : `${tc(settingRows[name].title)}: ${text}`;
  });

test.each([
  [
    "quorlen",
    [
      "Work Light: 10 sec.",
      "User Interface: 60 sec. / Mid",
      "Jaws Checking Reminder: 1,500 Rivets",
    ],
  ],
  ["dalmet", ["Work Light: 10 sec.", "User Interface: 60 sec.", "Favorite Mode Adjustment: Min."]],
  [
    "halvek4",
    [
      "Work Light: 10 sec. / High",
      "User Interface: 60 sec. / Mid",
      "Electronic Angle Detection (EAD): 90°",
    ],
  ],
  ["selvane", ["User Interface: Mid", "Maintenance Reminder: On", "Rest Reminder: Off"]],
  ["numbra4", ["Work Light: 10 sec. / High", "User Interface: 60 sec. / Mid"]],
  ["gravloSC", ["RPM Adjustment: ", "User Interface: 60 sec. / Mid"]],
  ["gravloC", []],
  [
    "yendra",
    [
      "Work Light: 10 sec.",
      "User Interface: 60 sec. / Mid",
      "Favorite Mode Adjustment: Max.",
      "Dust Extraction: 2 sec.",
    ],
  ],
  [
    "RTH18V40C",
    ["Work Light: 10 sec.", "User Interface: 60 sec. / Mid", "Favorite Mode Adjustment: "],
  ],
  [
    "kolbit",
    ["Work Light: 10 sec.", "User Interface: 60 sec. / Mid", "Favorite Mode Adjustment: "],
  ],
  [
    "fennic",
    ["Work Light: 10 sec. / High", "User Interface: 60 sec. / Mid", "Favorite Mode Adjustment: "],
  ],
  [
    "talura",
    [
      "Favorite Mode Adjustment: ",
      "Maintenance Reminder: On",
      "Rest Reminder: Off",
      "Daily ELV Reminder: On",
      "User Interface: Mid",
    ],
  ],
  ["ANX187", ["RPM Adjustment: ", "User Interface: 60 sec. / Mid"]],
])("the settings of %s, once it is connected", async (id, rows) => {
  const { connect, tool, pass } = await app();
  await connect(id);
  await pass(3000);
  expect(rowsOf(tool(id))).toEqual([...rows, "Reset to Factory Default: "]);
});

test.each([
  ["wistelP", ["Maintenance Reminder: Off"]],
  ["zandorPlus", ["Maintenance Reminder: On", "Torque Adjustment Lock: Off/Soft/LV-3"]],
  [
    "ombrelQTA",
    [
      "Maintenance Reminder: On",
      "Torque Adjustment Lock: Locked/Hard/LV-5",
      "Power Guard: Off",
      "Buzzer: Off",
    ],
  ],
  [
    "noctarin",
    [
      "Maintenance Reminder: On",
      "ZozaDedi Roduver: Off",
      "Torque Adjustment Lock: Locked/LV-12",
      "Favorite Torque Levels: ",
      "Power Guard: Off",
      "Buzzer: Off",
    ],
  ],
])("the settings of %s, once it was held to the phone", async (id, rows) => {
  const { add } = member();
  expect(rowsOf(await add(id))).toEqual(rows);
});
