import { describe, expect, test, vi } from "vitest";

import { FrameAssembler } from "../link/frameAssembler";
import { fromHex, toHex } from "../link/hex";
import { PTBleSdkError } from "../vocabulary/errors";
import { CommandType, MessageType } from "../vocabulary/messageKinds";
import { CommandReset } from "./commands";
import { CoMo2DataCoder } from "./como2DataCoder";
import { ApplicationErrorCode, STSApplicationError } from "./errors";
import { EventToolSessionPermission } from "./events";
import { CommandFotaCheck } from "./firmware";
import { decodeFrame, frameLength } from "./frame";
import {
  CoMo2EventsResponseDataHandler,
  CoMo2HandlerType,
  CoMo2ResponseDataHandler,
} from "./handlers";
import { ConnectedDeviceType, FeatureOstrel } from "./ostrel";
import { FeatureWorkLightAfterGlowTimeSettings } from "./settings/lights";
import type { ToolMessage } from "./toolMessage";

type Heard = (message: ToolMessage, requestNumber: number) => void;
type Failed = (error: Error) => void;

// Type, command, message id, request number and payload length, then the payload.
const question = "01 00 2300 0100 0200 0800";
const answer = "02 00 2300 0100 0200 0814";

test("a frame has a head of eight bytes and the message's record", () => {
  const coder = new CoMo2DataCoder();
  const message = new FeatureWorkLightAfterGlowTimeSettings();
  const ask = () => coder.encode(MessageType.Request, CommandType.Read, message);
  expect(toHex(ask())).toBe(question.replaceAll(" ", ""));
  expect(decodeFrame(ask()).requestNumber).toBe(2);
  const reply = coder.encode(MessageType.Response, CommandType.Read, message, 0xfffe);
  expect(decodeFrame(reply).requestNumber).toBe(0xfffe);
  expect(() => coder.encode(MessageType.Request, CommandType.Read, new CommandFotaCheck())).toThrow(
    "TOOL_COMO_FOTA_CHECK is never sent",
  );
});

test("request numbers start again before they outgrow their field", () => {
  const coder = new CoMo2DataCoder();
  const next = () =>
    decodeFrame(coder.encode(MessageType.Request, CommandType.Execute, new CommandReset()))
      .requestNumber;
  const numbers = Array.from({ length: 0x10000 }, next);
  expect(numbers.slice(-2)).toEqual([0xffff, 1]);
});

test.each([
  ["no bytes", "", undefined],
  ["less than the head", "01002300010002", undefined],
  ["the head", "0100230001000200", 10],
  ["two frames", question + answer, 10],
])("its length is known from the head on: %s", (_case, received, length) => {
  expect(frameLength(fromHex(received))).toBe(length);
});

describe("what arrives in packets", () => {
  const packets: Record<string, string> = {
    // A message of three full packets.
    a1: "02 00 0800 0100 1600 0a08",
    a2: "00 03 0300 0000 0100 1208",
    a3: "00 00 00 00 00 00 00 00 00 00",
    // A message of three packets, the last of which is shorter.
    b1: "02 00 0800 0200 1200 0a06",
    b2: "01 02 03 04 05 06 12 06 00 00",
    b3: "00 03 03 00 00 00",
    // A message in one packet, and one that tells a much too great length.
    c: "00 03 0300 0000 0200 0802",
    odd: "00 03 0300 0000 ffff 0802",
    // Half a head, and the rest of its message.
    d1: "00 03 03",
    d2: "00 0000 0200 0801",
  };
  const bytes = (names: string) =>
    names
      .split("+")
      .map((name) => packets[name]!)
      .join("")
      .replaceAll(" ", "");

  test.each([
    ["whole", "a1 a2 a3 b1 b2 b3 c d1 d2", "a1+a2+a3 b1+b2+b3 c d1+d2", 0],
    ["several in one", "c+c c+b1 b2 b3+c", "c c c b1+b2+b3 c", 0],
    ["heard again two seconds after an odd one", "odd c c c c c a1 a2 a3", "c a1+a2+a3", 500],
  ])("%s", (_case, arriving, heard, everyMs) => {
    let now = 0;
    const assembler = new FrameAssembler(frameLength, () => now);
    const frames = arriving.split(" ").flatMap((packet, at) => {
      now = at * everyMs;
      return assembler.add(fromHex(bytes(packet)));
    });
    expect(frames.map(toHex)).toEqual(heard.split(" ").map(bytes));
  });
});

test.each([
  ["cut short", "01 00 2300 0100 0200 08"],
  ["of an unknown type", "09 00 2300 0100 0200 0800"],
  ["of an unknown message", "01 00 ff00 0100 0200 0800"],
])("a frame %s is refused", (_case, frame) => {
  expect(() => decodeFrame(fromHex(frame))).toThrow(PTBleSdkError);
});

describe("waiting for an answer", () => {
  function asking() {
    const message = new FeatureWorkLightAfterGlowTimeSettings();
    const heard = vi.fn<Heard>();
    const failed = vi.fn<Failed>();
    const type = CoMo2HandlerType.allTypes[CommandType.Read];
    const handler = new CoMo2ResponseDataHandler(
      type,
      () => message,
      heard,
      failed,
      fromHex(question),
    );
    return { message, heard, failed, handler };
  }

  test.each([
    ["the answer", answer, true],
    ["a refusal", "03 00 2300 0100 0200 0804", true],
    ["the answer to another request", "02 00 2300 0200 0200 0814", false],
    ["an answer about something else", "02 00 2100 0100 0200 0814", false],
    ["an event", "00 00 2300 0100 0200 0814", false],
  ])("%s", (_case, frame, accepted) => {
    expect(asking().handler.accepts(fromHex(frame))).toBe(accepted);
  });

  test("the answer is taken into the message that asked", () => {
    const { handler, heard, message } = asking();
    handler.onSuccess(fromHex(answer));
    expect(heard).toHaveBeenCalledExactlyOnceWith(message, 1);
    expect(message.getCapabilityValue("TOOL_WORKLIGHT_AFTERGLOW_DURATION")).toBe(20);
  });

  test.each([
    [
      "a refusal",
      "03 00 2300 0100 0200 0804",
      new STSApplicationError(ApplicationErrorCode.NOT_PERMITTED),
    ],
    ["a refusal for a new reason", "03 00 2300 0100 0200 0863", new STSApplicationError(undefined)],
    [
      "a record that breaks off",
      "02 00 2300 0100 0100 08",
      new RangeError("index out of range: 1 + 1 > 1"),
    ],
  ])("%s fails the request", (_case, frame, error) => {
    const { handler, heard, failed } = asking();
    handler.onSuccess(fromHex(frame));
    expect(failed).toHaveBeenCalledExactlyOnceWith(error);
    expect(heard).not.toHaveBeenCalled();
  });
});

test("the handshake waits for the tool's question and tells its number", () => {
  const asked = vi.fn<Heard>();
  const type = CoMo2HandlerType.allTypes[CommandType.Read];
  const handler = new CoMo2ResponseDataHandler(
    type,
    () => new FeatureOstrel(),
    asked,
    vi.fn<Failed>(),
  );
  const handshake = fromHex("01 00 0100 0900 0200 0803");
  expect(handler.accepts(fromHex(question))).toBe(false);
  expect(handler.accepts(handshake)).toBe(true);
  handler.onSuccess(handshake);
  expect(asked).toHaveBeenCalledWith(expect.any(FeatureOstrel), 9);
  expect(new FeatureOstrel().value).toEqual({
    ConnectedDeviceType: ConnectedDeviceType.CONNECTED_DEVICE_TYPE_APP,
  });
});

test("events are heard by those who listen for their kind", () => {
  const told = vi.fn<(level: unknown) => void>();
  const permission = new CoMo2EventsResponseDataHandler(
    CoMo2HandlerType.Notify,
    () => new EventToolSessionPermission(),
    (message) => told(message.getCapabilityValue("TOOL_SESSION_RESTRICTION_LEVEL")),
    vi.fn<Failed>(),
  );
  const reset = new CoMo2EventsResponseDataHandler(
    CoMo2HandlerType.ExecuteEvent,
    () => new CommandReset(),
    vi.fn<(message: CommandReset) => void>(),
    vi.fn<Failed>(),
  );
  const frames = ["00 03 0300 0000 0200 0802", "00 02 0400 0000 0200 0801"].map(fromHex);
  expect(frames.map(permission.accepts)).toEqual([true, false]);
  expect(frames.map(reset.accepts)).toEqual([false, true]);
  permission.onSuccess(frames[0]!);
  expect(told).toHaveBeenCalledExactlyOnceWith("LOW");
});
