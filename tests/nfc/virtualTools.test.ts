import { beforeEach, expect, test } from "vitest";

import { toHex } from "#/connectivity-module/link/hex";
import { St25DVTag } from "#/connectivity-module/nfc/drivers/st25dvTag";
import { St25DynamicTag } from "#/connectivity-module/nfc/drivers/st25DynamicTag";
import { MailConversationConfig } from "#/connectivity-module/nfc/fields/conversationConfig";
import { area3 } from "#/connectivity-module/nfc/fields/datalogArea";
import { Environment } from "#/connectivity-module/nfc/fields/environment";
import { area4 } from "#/connectivity-module/nfc/fields/features";
import { StatusEvent } from "#/connectivity-module/nfc/fields/featureValues";
import { area2 } from "#/connectivity-module/nfc/fields/generalDataArea";
import { Ostrel } from "#/connectivity-module/nfc/fields/handshake";
import { Mail, mail, type MailValues } from "#/connectivity-module/nfc/fields/mail";
import { noBytes } from "#/connectivity-module/nfc/kit/codec";
import { nfcToolPlans } from "#/stand-in/tools/nfcToolPlans";
import { NfcTools } from "#/stand-in/tools/nfcTools";
import { nfcToolsAtRest } from "#/stand-in/tools/toolsAtRest";
import { WireLog } from "#/stand-in/tools/wireLog";

let wire: WireLog;
let desk: NfcTools;
beforeEach(() => {
  wire = new WireLog();
  desk = new NfcTools(wire);
  Environment.set({ ...Environment.qa, context: { ...Environment.qa.context } });
});

async function tap(id: string) {
  await desk.reader.cancelRequest();
  desk.hold(id);
  await desk.reader.requestTechnology(["NfcV"]);
  const tag = await desk.reader.getTag();
  if (!tag) throw new Error("No tag is held");
  return new St25DynamicTag(new St25DVTag(tag, desk.reader));
}

/** Both steps of an exchange of messages with a tool of this protocol version. */
async function write(tool: St25DynamicTag, protocolVersion: string, wanted: MailValues) {
  Environment.get().context = { protocolVersion, uid: tool.stTag.uidString };
  const [{ PTID }] = area2.parse(await tool.readGeneralData());
  const config = MailConversationConfig.createConfig(
    protocolVersion,
    PTID?.ptid,
    Environment.get().random.bytes(8),
  );
  const extractor = MailConversationConfig.createContentExtractor({ ...config, timeout: 50 });
  const request = mail.print(Mail.ostrel(config.v2?.sn), noBytes);
  const conversation = tool.conversation(request, extractor);
  const [{ OSTREL }] = mail.parse((await conversation.next()).value ?? noBytes);
  if (!OSTREL || !("cipherText" in OSTREL) || !OSTREL.cipherText) throw new Error("No cipher text");
  const proof = Ostrel.plainFromCipherText({ cipherText: OSTREL.cipherText });
  const second = mail.print({ ...wanted, OSTREL: proof }, noBytes);
  return mail.parse((await conversation.next(second)).value ?? noBytes)[0];
}

const settingsOf = (id: string) => desk.tools().find((tool) => tool.id === id)?.settings;
const locked = { HMI_LOCK: { isHmiLocked: 1 } } as const;

test("nothing on the desk changes when the tools load, and only the tool that is held can be dropped", async () => {
  const toolsNow = desk.tools().map((tool) => ({ ...tool, settings: {} }));
  expect(toolsNow).toEqual(nfcToolsAtRest);
  const stateOf = (id: string) => desk.tools().find((tool) => tool.id === id)?.state;
  desk.hold("foreignTag");
  desk.drop("lurit");
  expect(stateOf("foreignTag")).toBe("held");

  const tag = await tap("foreignTag");
  await tag.readGeneralData();
  expect(wire.entries.map(({ tool, from, meaning }) => [tool, from, meaning])).toEqual([
    ["foreignTag", "phone", "readBlocks generalData"],
    ["foreignTag", "tool", "readBlocks generalData done"],
  ]);
  desk.drop("foreignTag");
  expect(stateOf("foreignTag")).toBe("away");
});

test("tools remain what they were when the app starts anew", () => {
  desk.send("lurit", { error: ["POWERTRAIN_EVENT_MOTOR_TEMP"] });
  desk.fail("noctarin", "off");
  const text = JSON.stringify(desk.memories());
  const again = new NfcTools(wire, JSON.parse(text) as ReturnType<typeof desk.memories>);
  expect(again.tools()).toEqual(desk.tools());
  expect(JSON.stringify(again.memories())).toBe(text);
});

test.each(nfcToolPlans)("$id holds its identity, its logs and its settings", async (plan) => {
  const tool = await tap(plan.id);
  const [{ PTID }] = area2.parse(await tool.readGeneralData());
  expect(PTID).toMatchObject({ baretool: plan.number, serial: plan.serialNumber });
  const [logs] = area3.parse(await tool.readLoggingData());
  expect(Object.keys(logs).toSorted()).toEqual(plan.logs.toSorted());
  expect(area4.parse(await tool.readFeatureData())[0]).toEqual(plan.settings);
  const [link, text] = await tool.stTag.readNdef();
  expect(new TextDecoder().decode(link?.payload)).toMatch(new RegExp(`/${PTID?.ptid}$`, "i"));
  expect(toHex(text?.payload ?? noBytes)).toContain(
    toHex(new TextEncoder().encode(plan.protocolVersion)),
  );
});

test("tools of both protocols are set in turn, and one refuses the other's handshake", async () => {
  const done = { OSTREL: { result: "Success" }, HMI_LOCK: { result: "Success" } };
  expect(await write(await tap("zandorPlus"), "2.1.4", locked)).toEqual(done);
  expect(await write(await tap("noctarin"), "2.2.0", locked)).toEqual(done);
  expect(await write(await tap("zandorPlus"), "2.1.4", locked)).toEqual(done);
  for (const id of ["zandorPlus", "noctarin"])
    expect(settingsOf(id)).toMatchObject({
      HMI_LOCK: { isHmiLocked: 1, isHmiLockByToolPermitted: 0 },
    });
  expect(wire.entries.map(({ meaning }) => meaning)).toContainEqual(
    expect.stringContaining('"HMI_LOCK":{"isHmiLocked":1}'),
  );

  await expect(write(await tap("noctarin"), "2.1.4", locked)).rejects.toThrow("TransceiveError");
  const wistel = await write(await tap("wistelP"), "2.1.4", locked);
  expect(wistel.HMI_LOCK).toMatchObject({ result: { name: "MessageIdFail" } });
});

test("a reset is a service, which the tool counts, and its status is found by the next tap", async () => {
  const reminder = (values: object) => ({ SERVICE_REMINDER_SETTINGS: values });
  const tool = await tap("lurit");
  desk.send("lurit", { holds: { RUNTIME_MOTOR_COUNTER: 600 } });
  desk.send("lurit", { hoursLater: 2 });
  expect(settingsOf("lurit")).toMatchObject(reminder({ serviceReminderCounterCurrentValue: 120 }));
  await write(tool, "2.2.0", reminder({ serviceReminderCommand: 1 }));
  expect(settingsOf("lurit")).toMatchObject(reminder({ serviceReminderCounterCurrentValue: 0 }));
  const [{ SERVICE_RECORDS }] = area3.parse(await tool.readLoggingData());
  expect(SERVICE_RECORDS?.slice(0, 2)).toEqual([121, 0]);

  desk.send("lurit", { error: ["MCU_EVENT_KICKBACK"] });
  const [{ MCU_STATUS }] = area4.parse(await tool.readFeatureData());
  expect(MCU_STATUS?.error).toEqual([StatusEvent.MCU_EVENT_KICKBACK, 0, 0, 0]);
});

test.each([
  ["timeout", "TransceiveError", 0],
  ["unconfirmed", "TransceiveError", 1],
  ["lost", "TransceiveError", 0],
  ["off", "PowerOff", 0],
] as const)("%s: the write fails, and the next one works", async (fault, error, isHmiLocked) => {
  desk.fail("lurit", fault);
  const tool = await tap("lurit");
  await expect(write(tool, "2.2.0", locked)).rejects.toThrow(error);
  expect(settingsOf("lurit")).toMatchObject({ HMI_LOCK: { isHmiLocked } });
  desk.wake("lurit");
  expect((await write(tool, "2.2.0", locked)).HMI_LOCK).toEqual({ result: "Success" });
});

test("a refused setting stays as it was, and another tool shows another UID once", async () => {
  desk.fail("lurit", "refused");
  const own = await tap("lurit");
  const { HMI_LOCK } = await write(own, "2.2.0", locked);
  expect(HMI_LOCK).toMatchObject({ result: { name: "MemberFail" } });
  expect(settingsOf("lurit")).toMatchObject({ HMI_LOCK: { isHmiLocked: 0 } });

  desk.fail("lurit", "wrongTool");
  expect((await tap("lurit")).stTag.uidString).not.toBe(own.stTag.uidString);
  await expect(own.readFeatureData()).rejects.toThrow("TransceiveError");
  expect((await tap("lurit")).stTag.uidString).toBe(own.stTag.uidString);
});
