import { beforeEach, describe, expect, test } from "vitest";

import { fromHex, toHex } from "../../link/hex";
import { noBytes, ParsingError, PrintingError } from "../kit/codec";
import { MailConversationConfig as Config } from "./conversationConfig";
import { Environment, ParserContext, prodOstrelCryptor, qaOstrelCryptor } from "./environment";
import { Ostrel } from "./handshake";
import { Mail, mail, type MailValues } from "./mail";
import { MailResult, Response } from "./mailResult";
import { ToolIdentityUUID } from "./toolIdentityUUID";

const sn = fromHex("0102030405060708");
const text = "00112233445566778899aabbccddeeff";
const uuid = "0f8fad5b-d9cb-469f-a165-70867728950e";

const tapped = (protocolVersion: string) => {
  Environment.get().context.protocolVersion = protocolVersion;
};

beforeEach(() =>
  Environment.set({ ...Environment.qa, context: { protocolVersion: "2.1.4", uid: "" } }),
);

const mails: [name: string, value: MailValues, hex: string][] = [
  ["request of a handshake", Mail.ostrel(), "01 04 6b 01 02"],
  ["challenge", { OSTREL: Ostrel.ofCipherText(text) }, `01 13 6b 02 ${text}`],
  ["success", { OSTREL: Response.ofSuccess() }, "01 04 6b 00 00"],
  [
    "named failure",
    { OSTREL: { result: { code: 250, name: "OstrelShakeHandFail" } } },
    "01 04 6b 00 fa",
  ],
  ["other failure", { HMI_LOCK: { result: { code: 7, name: "UnknownFail" } } }, "01 04 85 00 07"],
  [
    "answer with a setting and a result",
    { HMI_LOCK: { isHmiLocked: 1 }, BUZZER_SOUND: Response.ofMemberFail() },
    "02 04 85 01 01 04 8f 00 fc",
  ],
  [
    "request of a UUID",
    { SYSTEM_TOOL_IDENTITY_UUID: { command: 2, size: 16 } },
    "01 05 58 03 02 10",
  ],
  [
    "UUID",
    { SYSTEM_TOOL_IDENTITY_UUID: ToolIdentityUUID.ofUUID(uuid) },
    `01 13 58 04 ${uuid.replaceAll("-", "")}`,
  ],
];
test.each(mails)("%s", (_name, value, hex) => {
  expect(mail.parse(fromHex(hex))).toEqual([value, noBytes]);
  expect(mail.print(value, noBytes)).toEqual(fromHex(hex));
});

test("the handshake goes first, the impact control behind it", () => {
  const printed = mail.print(
    {
      HMI_LOCK: { isHmiLocked: 1 },
      IMPACT_CONTROL_SETTINGS: { impactControlModeId: 5 },
      OSTREL: Ostrel.ofPlainText(text),
    },
    noBytes,
  );
  expect(printed).toEqual(fromHex(`03 13 6b 04 ${text} 07 7e 04 00000005 04 85 01 01`));
});

test.each([
  ["an unknown message", "01 04 05 00 00", "message: 5 not supported"],
  ["a frame of another length", "01 05 85 01 01", "content length incorrect"],
  ["an empty body", "01 03 85 00", "bitmask shouldn't be all off"],
  ["a frame too few", "02 04 85 00 00", "The data ends after 0 of 1 bytes"],
  ["a frame too many", "01 04 85 00 00 04 8f 00 fc", "4 bytes too many"],
  ["another device", "01 04 6b 01 03", "3 in place of 2"],
  ["another command", "01 04 58 01 03", "invalid value: 3"],
])("%s is refused", (_name, hex, message) => {
  expect(() => mail.parse(fromHex(hex))).toThrow(new ParsingError(message));
});

test("of two answers to one message the later counts", () => {
  expect(mail.parse(fromHex("02 04 85 00 00 04 85 00 01"))[0]).toEqual({
    HMI_LOCK: Response.ofFail(),
  });
  expect(MailResult.isSuccess(MailResult.ofFail())).toBe(false);
});

test("a message that tools do not take is not sent", () => {
  const status = JSON.parse('{"MCU_STATUS":{"error":[0,0,0,0]}}') as MailValues;
  expect(() => mail.print(status, noBytes)).toThrow(ParsingError);
});

describe("the handshake follows the tag at hand", () => {
  test("in its form", () => {
    const request = Mail.ostrel(sn);
    tapped("2.2.0");
    const bytes = fromHex("01 0c 6b 01 02 0102030405060708");
    expect(mail.print(request, noBytes)).toEqual(bytes);
    expect(mail.parse(bytes)[0]).toEqual({ OSTREL: { connectedDeviceType: "020102030405060708" } });
    // This request is meant for an older tool and has no session number.
    expect(() => mail.print(Mail.ostrel(), noBytes)).toThrow(PrintingError);

    tapped("2.1.4");
    expect(toHex(mail.print(Mail.ostrel(), noBytes))).toBe("01046b0102");
  });

  test.each([
    ["production", prodOstrelCryptor],
    ["test", qaOstrelCryptor],
  ])("in its %s key", (_name, sc) => {
    Environment.set({ ...Environment.get(), sc });
    const challenges = ["2.1.4", "2.2.0"].map((version) => {
      tapped(version);
      const challenge = Ostrel.cipherFromPlainText(Ostrel.ofPlainText(text));
      expect(Ostrel.plainFromCipherText(challenge)).toEqual({ plainText: text });
      return challenge.cipherText;
    });
    expect(new Set([...challenges, text]).size).toBe(3);
  });
});

test.each([
  ["2.1.4", false],
  ["2.2.0", true],
  ["2.10.0", true],
  ["3.0.0", true],
  ["", false],
  [undefined, true],
])("protocol %s has sessions: %s", (protocolVersion, has) => {
  expect(ParserContext.isV2({ protocolVersion })).toBe(has);
});

test("a conversation is wrapped as the tool's protocol asks", () => {
  const key = "0601000000011234000A";
  expect(Config.createConfig("2.1.4", key, sn)).toEqual({ protocolVersion: "2.1.4" });
  const config = Config.createConfig("2.2.0", key, sn);
  expect(config).toEqual({ protocolVersion: "2.2.0", v2: { sn, key: fromHex(key) } });
  expect(() => Config.createConfig("2.2.0", undefined, sn)).toThrow(
    new ParsingError("ptid and sn is required for v2"),
  );

  const packet = fromHex("01046b0102");
  expect(Config.createContentExtractor().wrap(packet)).toHaveLength(packet.length + 2);
  expect(Config.createContentExtractor(config).wrap(packet).subarray(0, 8)).toEqual(sn);
  expect(Config.createContentExtractor({ ...config, timeout: 500 }).timeout).toBe(500);
});
