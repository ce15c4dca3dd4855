import { expect, test } from "vitest";

import { fromHex } from "#/connectivity-module/link/hex";
import { mailPayload } from "#/connectivity-module/nfc/drivers/mailPayload";
import { ProductCode } from "#/connectivity-module/nfc/drivers/productCode";
import { commands } from "#/connectivity-module/nfc/drivers/st25dvCommands";
import { St25DVTag } from "#/connectivity-module/nfc/drivers/st25dvTag";
import { St25DynamicTag } from "#/connectivity-module/nfc/drivers/st25DynamicTag";
import { noBytes, ParsingError } from "#/connectivity-module/nfc/kit/codec";
import { NfcError } from "#/platform/nfc/contract";
import { VirtualTag } from "#/stand-in/tools/virtualTag";

const uid = "01020304052602e0";

function tapped() {
  const tag = new VirtualTag(uid);
  let exchanges = 0;
  const chip = new St25DVTag(
    { id: uid, techTypes: [] },
    {
      transceive(_technology, frame) {
        exchanges++;
        return tag.transceive(frame);
      },
    },
  );
  return { tag, chip, tool: new St25DynamicTag(chip), exchanges: () => exchanges };
}

const bytes = (count: number) => Uint8Array.from({ length: count }, (_, at) => at % 251);
const extractor = mailPayload({ manualCrc: false, manualObfuscate: false, timeout: 50 });

test("an area is read to its last used byte, in few exchanges", async () => {
  const { tag, tool, exchanges } = tapped();
  tag.setArea("generalData", bytes(1));
  tag.setArea("featureData", noBytes);
  tag.setArea("loggingData", bytes(1001));
  expect(await tool.readGeneralData()).toEqual(bytes(1));
  expect(await tool.readFeatureData()).toEqual(noBytes);
  expect(exchanges()).toBe(2);
  expect(await tool.readLoggingData()).toEqual(bytes(1001));
  expect(exchanges()).toBe(2 + 1 + 5);

  tag.setArea("generalData", bytes(200));
  await expect(tool.readGeneralData()).rejects.toThrow("ParsingError");
});

test("the chip tells its kind and its message, and can be closed for good", async () => {
  const { tag, chip } = tapped();
  const records = [{ tnf: 1, type: "U", payload: bytes(90) }];
  tag.memory.set([0xe1, 0x40, 0x20, 0x01]);
  await expect(chip.readNdef()).rejects.toThrow("in place of");
  await chip.writeNdef(records);
  expect(chip.getProductCode(await chip.getSystemInfo())).toBe(ProductCode.St25DV16K);
  expect(await chip.readNdef()).toEqual(records);
  expect(await chip.getNdefStatus()).toEqual({ status: 2, capacity: 254 });
  await chip.makeReadonly();
  expect(await chip.getNdefStatus()).toEqual({ status: 3, capacity: 254 });
  await expect(chip.makeReadonly()).rejects.toThrow("TransceiveError");
  await expect(chip.writeNdef(records)).rejects.toThrow("UnsupportedFeature");
});

test("a message that is only half written is never read, and one that does not fit is not begun", async () => {
  const { tag, chip } = tapped();
  const records = (size: number) => [{ tnf: 1, type: "U", payload: bytes(size) }];
  tag.memory.set([0xe1, 0x40, 0x08, 0x01]);
  await chip.writeNdef(records(20));
  const before = tag.memory.slice();
  await expect(chip.writeNdef(records(60))).rejects.toMatchObject({ message: "InvalidParameter" });
  expect(tag.memory).toEqual(before);

  const transceive = tag.transceive.bind(tag);
  let writings = 0;
  tag.transceive = (frame) =>
    frame[1] === commands.writeBlock && ++writings > 4
      ? Promise.reject(new NfcError("TransceiveError"))
      : transceive(frame);
  await expect(chip.writeNdef(records(40))).rejects.toThrow("TransceiveError");
  await expect(chip.readNdef()).rejects.toThrow(ParsingError);
});

test("messages in the mailbox are answered in order, even after one without an answer", async () => {
  const { tag, tool } = tapped();
  await expect(tool.conversation(bytes(3), extractor).next()).rejects.toMatchObject({
    message: "TransceiveError",
    cause: { message: "wait status timeout: no reply within 50 ms" },
  });

  tag.answerMail = (mail) => extractor.wrap(extractor.extract(mail).toReversed());
  const conversation = tool.conversation(fromHex("010203"), extractor);
  expect((await conversation.next()).value).toEqual(fromHex("030201"));
  const long = bytes(254);
  expect((await conversation.next(long)).value).toEqual(long.toReversed());
});

test("a tool without power gets no mail, and another one does not answer", async () => {
  const { tag, tool, chip } = tapped();
  let mails = 0;
  tag.answerMail = (mail) => {
    mails++;
    return mail;
  };
  tag.hasSupply = false;
  await expect(tool.conversation(bytes(3), extractor).next()).rejects.toThrow("PowerOff");
  tag.hasSupply = true;
  const other = new St25DVTag(
    { id: "ff".repeat(8), techTypes: [] },
    {
      transceive: (_technology, frame) => tag.transceive(frame),
    },
  );
  await expect(other.readEnergyHarvestStatus()).rejects.toThrow("TransceiveError");
  expect(await chip.readEnergyHarvestStatus()).toEqual({ vccOn: true });
  expect(mails).toBe(0);
});
