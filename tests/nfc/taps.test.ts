import { expect, test } from "vitest";

import { fromHex } from "#/connectivity-module/link/hex";
import { type TagSession, toPowerToolData } from "#/connectivity-module/nfc";
import { commands } from "#/connectivity-module/nfc/drivers/st25dvCommands";
import { OMNI } from "#/connectivity-module/nfc/kit/fields";
import { makerSettings } from "#/connectivity-module/nfc/makerSettings";
import { nfcToolPlans } from "#/stand-in/tools/nfcToolPlans";

import { phone } from "./phone";

const reading = (id: string) => {
  const { tap, ...others } = phone({ supportEmulator: true });
  return {
    ...others,
    read: () =>
      tap(id, async (session) =>
        toPowerToolData(await session.read(), session.id, session.capabilities),
      ),
  };
};

test.each([
  ["wistelP", "QTC 18V-30 P Pro", "1720NF0100", "3601NF0110", "325000101", "2.1.4"],
  ["wistelPHX", "QTC 18V-30 P-HX Pro", "1720NF0100", "3601NF0150", "326000102", "2.1.4"],
  ["zandorPlus", "QTA 18V-200 T Pro", "1720NF0200", "3601NF0210", "421000103", "2.1.4"],
  ["ombrelQTB", "QTB 18V-125 T Pro", "1720NF0300", "3601NF0310", "422000104", "2.2.0"],
  ["ombrelQTA", "QTA 18V-125 T Pro", "1720NF0400", "3601NF0410", "423000105", "2.2.0"],
  ["lurit", "QTA 18V-650 T Pro", "1720NF0500", "3601NF0510", "524000106", "2.2.0"],
  ["noctarin", "QTC 18V-50 E Pro", "1720NF0600", "3601NF0610", "525000107", "2.2.0"],
  ["emulated", "QTA 18V-650 T Pro", "1720NF0500", "3601NF0520", "526000109", "2.2.0"],
  // The tool knows only its electronics, which two models share.
  [
    "wistelRepaired",
    "QTC 18V-30 P Pro|QTC 18V-30 P-HX Pro",
    "1720NF0100",
    undefined,
    "FFF000108",
    "2.1.4",
  ],
])(
  "a tap tells all of %s",
  async (id, toolName, eloNumber, baretoolNumber, serialNumber, version) => {
    const tool = await reading(id).read();
    expect(tool).toMatchObject({
      toolName,
      eloNumber,
      serialNumber,
      nfcProtocolVersion: version,
      moduleVariant: 1,
      nfcModuleName: "NCM 10",
    });
    expect(tool.baretoolNumber).toBe(baretoolNumber);
    expect(tool.id).toMatch(/^[\dA-F]{20}$/);
    const plan = nfcToolPlans.find((each) => each.id === id);
    for (const name of [...(plan?.logs ?? []), "MCU_STATUS", "SOFTWARE_VERSION"] as const)
      expect(tool.capabilities[name]).toMatchObject({ readable: true, writeable: false });
  },
);

test("a tap reads each used block once, and the next one only what changes", async () => {
  const { read, wire } = reading("noctarin");
  const readBlocks = async () => {
    wire.entries.length = 0;
    await read();
    return wire.entries.flatMap(({ from, hex }) => {
      const [, command, ...rest] = fromHex(hex);
      if (from === "tool" || command !== commands.readBlocks) return [];
      const [firstLow = 0, firstHigh = 0, more = 0] = rest.slice(8);
      return Array.from({ length: more + 1 }, (_, at) => firstLow + firstHigh * 256 + at);
    });
  };
  const first = await readBlocks();
  expect(new Set(first).size).toBe(first.length);
  const { featureData, loggingData } = makerSettings.areas;
  const changing = first.filter((block) => block >= featureData.firstBlock);
  expect(await readBlocks()).toEqual(changing);
  expect(wire.entries).toHaveLength(2 * 4);
  expect(changing).toContain(loggingData.firstBlock);
});

test("tools of both protocols are set in turn", async () => {
  const { tap, settingsOf } = phone();
  for (const isHmiLocked of [1, 0] as const)
    for (const id of ["zandorPlus", "noctarin"]) {
      await tap(id, (tool) => tool.write("HMI_LOCK", { isHmiLocked }));
      expect(settingsOf(id)).toMatchObject({ HMI_LOCK: { isHmiLocked } });
    }
});

test("several settings go in one write, and the tool's own identity is read by mail", async () => {
  const { tap, tools, settingsOf } = phone();
  const read = await tap("lurit", async (tool) => {
    await tool.write({
      SERVICE_REMINDER_SETTINGS: { serviceReminderCommand: 1, isServiceReminderEnabled: 0 },
      IMPACT_CONTROL_SETTINGS: { impactControlModeId: 7 },
    });
    return tool.read("SYSTEM_TOOL_IDENTITY_UUID", "UUID", "IMPACT_CONTROL_SETTINGS");
  });
  expect(settingsOf("lurit")).toMatchObject({
    SERVICE_REMINDER_SETTINGS: { isServiceReminderEnabled: 0 },
  });
  // This UUID stands for none.
  expect(read).toEqual({
    SYSTEM_TOOL_IDENTITY_UUID: { uuid: OMNI },
    IMPACT_CONTROL_SETTINGS: { ...settingsOf("lurit")?.IMPACT_CONTROL_SETTINGS },
  });
  expect(read.IMPACT_CONTROL_SETTINGS).toMatchObject({ impactControlModeId: 7 });

  tools.fail("lurit", "unconfirmed");
  expect(await tap("lurit", (tool) => tool.read("SYSTEM_TOOL_IDENTITY_UUID"))).toEqual({});
});

test("what a tool does not offer, or what does not fit, never reaches it", async () => {
  const { tap, wire } = phone();
  const refused = (id: string, work: (tool: TagSession) => Promise<unknown>) =>
    tap(id, async (tool) => {
      wire.entries.length = 0;
      const error = await work(tool).then(
        () => undefined,
        (reason: unknown) => reason,
      );
      expect(wire.entries).toEqual([]);
      return error;
    });
  const unsupported = (cause: string) => ({ message: "UnsupportedFeature", cause });
  expect(
    await refused("wistelP", (tool) => tool.write("HMI_LOCK", { isHmiLocked: 1 })),
  ).toMatchObject(unsupported("cannot write HMI_LOCK"));
  expect(
    await refused("lurit", (tool) => tool.read("TOOL_AWAKE", "PTID", "HMI_LOCK", "FAILURE_MEMORY")),
  ).toMatchObject(unsupported("cannot read TOOL_AWAKE,FAILURE_MEMORY"));
  expect(await refused("lurit", (tool) => tool.execute("LOCK_BASIC_INFO"))).toMatchObject(
    unsupported("cannot execute LOCK_BASIC_INFO"),
  );
  expect(
    await refused("lurit", (tool) =>
      tool.write({
        HMI_LOCK: { isHmiLocked: 1 },
        IMPACT_CONTROL_SETTINGS: { specificModeOfOperation: 300 },
      }),
    ),
  ).toMatchObject({ message: "GeneralError", cause: { name: "PrintingError" } });
});
