import { firstValueFrom } from "rxjs";
import { beforeEach, expect, test } from "vitest";

import type { NfcReader } from "#/platform/nfc/contract";

import { LogLevel, setLogLevel } from "../../link/logger";
import { NFCSDKErrorMsg, PTNfcSDKError } from "../errors";
import type { PtTag, TagFactory } from "../tags/tag";
import { NfcManager } from "./nfcManager";
import { createNfcSdkRx } from "./nfcSdkRx";
import { TagFactoryManager } from "./tagFactoryManager";
import { NFCEventEmitter } from "./tagSession";

beforeEach(() => {
  setLogLevel(LogLevel.Off);
});

const refused = () => Promise.reject(new Error("refused"));
const done = () => Promise.resolve();

/** A phone that finds a tag at once, and a manager with these factories. */
function phone(factories: TagFactory["create"][], reader: Partial<NfcReader> = {}) {
  const tagFactories = new TagFactoryManager();
  for (const create of factories) tagFactories.register({ requiredTechnologies: ["NfcV"], create });
  const emitter = new NFCEventEmitter();
  const told: unknown[] = [];
  emitter.on("TAG_TAP_REQUESTED", () => told.push("requested"));
  emitter.on("TAG_DISCOVERED", ({ id }) => told.push(id));
  emitter.on("TAG_SESSION_STARTED", (session) => told.push(session));
  emitter.on("TAG_SESSION_ERROR", (error) => told.push(error));
  emitter.on("TAG_SESSION_END", () => told.push("ended"));
  const manager = new NfcManager(tagFactories, emitter, () => ({
    start: done,
    isSupported: () => Promise.resolve(true),
    isEnabled: () => Promise.resolve(false),
    requestTechnology: () => Promise.resolve("NfcV"),
    setAlertText: done,
    invalidate: done,
    getTag: () => Promise.resolve({ id: "e002", techTypes: [] }),
    cancelRequest: done,
    transceive: refused,
    ...reader,
  }));
  return { manager, told };
}

const fails = (kind: keyof typeof NFCSDKErrorMsg, cause?: string) => () =>
  Promise.reject(new PTNfcSDKError(kind, cause));

const tag: PtTag = {
  id: "e002",
  capabilities: new Map(),
  basicInfo: {},
  read: refused,
  write: refused,
  execute: refused,
};

test("a tap is told step by step, and each failure once", async () => {
  const { manager, told } = phone([() => Promise.resolve(tag)]);
  const heard: unknown[] = [];
  const session = await manager.startSession("Hold it", ({ id }) => heard.push(id, told.length));
  expect(heard).toEqual(["e002", 1]);
  const failure: unknown = await session.read().catch((error: unknown) => error);
  await manager.endSession();
  expect(told).toEqual(["requested", "e002", session, failure, "ended"]);
  expect(failure).toMatchObject({ message: "GeneralError", cause: { message: "refused" } });
});

test.each([
  ["the last of equal ones", [fails("UnsupportedTag", "a"), fails("UnsupportedTag", "b")], "b"],
  ["the protocol", [fails("UnsupportedTag"), fails("UnsupportedProtocol", "b")], "b"],
  ["the tool", [fails("UnsupportedTool", "a"), fails("UnsupportedTag")], "a"],
  ["the exchange", [fails("TransceiveError", "a"), fails("UnsupportedTool")], "a"],
])("of several failures %s is told", async (_name, factories, cause) => {
  await expect(phone(factories).manager.startSession()).rejects.toMatchObject({ cause });
});

const nothing = () => Promise.resolve(undefined);

test.each([
  ["no supported nfc tech", { requestTechnology: nothing }],
  ["no tag found", { getTag: nothing }],
])("%s: no tool is looked for", async (cause, reader) => {
  const { manager, told } = phone([], reader);
  const refusal = { message: "UnsupportedTag", cause };
  await expect(manager.startSession()).rejects.toMatchObject(refusal);
  expect(told).toEqual(["requested", expect.objectContaining(refusal)]);
});

test("a request whose caller fails ends before a tool is looked for", async () => {
  const failing = phone([() => Promise.resolve(tag)]);
  const request = failing.manager.startSession("", () => {
    throw new Error("The page is gone");
  });
  await expect(request).rejects.toThrow("GeneralError");
  expect(failing.told).toHaveLength(2);
});

test("a phone that refuses everything disturbs nobody who does not ask", async () => {
  const { manager, told } = phone([], {
    start: refused,
    cancelRequest: refused,
    setAlertText: refused,
  });
  const sdk = createNfcSdkRx(manager);
  sdk.setRequestMessage("Hold it");
  const ending = sdk.endRequest();
  await new Promise((resolve) => setTimeout(resolve));
  await expect(firstValueFrom(ending)).rejects.toThrow("refused");
  expect(told).toEqual([]);
  expect(await firstValueFrom(sdk.checkNFCStatus())).toEqual({ supported: true, enabled: false });
});
