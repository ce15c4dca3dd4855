import { expect, test } from "vitest";

import { fromHex, toHex } from "../../link/hex";
import { noBytes, ParsingError } from "../kit/codec";
import { bes } from "./cipher";
import { mailPayload, mailPayloadV2, sessionPayload } from "./mailPayload";

const config = { manualCrc: false, manualObfuscate: false, timeout: 2000 };
const key = fromHex("3601000000011234000a");
const sn = fromHex("0102030405060708");
const packet = fromHex("01046b0102");

test("the cipher is AES-128", () => {
  // The example of the standard, FIPS 197.
  const aesKey = fromHex("000102030405060708090a0b0c0d0e0f");
  const block = fromHex("00112233445566778899aabbccddeeff");
  const encrypted = bes.r0(aesKey, block);
  expect(toHex(encrypted)).toBe("69c4e0d86a7b0430d8cdb78070b4c55a");
  expect(bes.r1(aesKey, encrypted)).toEqual(block);
});

test("an older tool's mail ends in its checksum", () => {
  const extractor = mailPayload(config);
  // Known result of this checksum for the text "123456789".
  expect(toHex(extractor.wrap(fromHex("313233343536373839")))).toBe("31323334353637383929b1");
  expect(extractor.extract(extractor.wrap(packet))).toEqual(packet);
  expect(mailPayload({ ...config, manualCrc: true }).wrap(packet)).toEqual(packet);
});

/** The tool's side of a conversation. */
const tool = sessionPayload(key, config);
const answer = (mail: Uint8Array, reply: Uint8Array) => {
  const [received] = tool.parse(mail);
  return tool.print({ ...received, number: received.number + 1, packet: reply }, noBytes);
};

test("a newer tool's mails are scrambled, each in its own way", () => {
  const long = new Uint8Array(40).fill(7);
  const extractor = mailPayloadV2(sn, key, config);
  const first = extractor.wrap(long);
  const second = extractor.wrap(long);
  expect(tool.parse(first)[0]).toEqual({ sn, number: 0, packet: long });
  expect(tool.parse(second)[0]).toEqual({ sn, number: 2, packet: long });
  const scrambled = [first, second].map((mail) => toHex(mail.subarray(9, -2)));
  expect(new Set([...scrambled, toHex(long)]).size).toBe(3);
  expect(extractor.extract(answer(second, packet))).toEqual(packet);
});

test("a reply that is cut short, damaged or not to this mail is refused", () => {
  const extractor = mailPayloadV2(sn, key, config);
  const first = answer(extractor.wrap(packet), packet);
  const damaged = first.with(10, first[10]! ^ 1);
  const ofAnother = answer(
    mailPayloadV2(fromHex("ff".repeat(8)), key, config).wrap(packet),
    packet,
  );
  for (const reply of [noBytes, first.subarray(0, 1), first.subarray(0, -1), damaged, ofAnother])
    expect(() => extractor.extract(reply)).toThrow(ParsingError);

  expect(extractor.extract(first)).toEqual(packet);
  extractor.wrap(packet);
  expect(() => extractor.extract(first)).toThrow(ParsingError);
});
