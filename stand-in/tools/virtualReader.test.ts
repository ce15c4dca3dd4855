import { expect, test } from "vitest";

import { VirtualReader } from "./virtualReader";
import { VirtualTag } from "./virtualTag";

const tag = new VirtualTag("01020304052602e0");

test("a request ends with a tag, a cancel or the switch, and the next one works at once", async () => {
  const reader = new VirtualReader();
  const cancelled = reader.requestTechnology(["NfcV"]);
  void reader.cancelRequest();
  const switchedOff = reader.requestTechnology(["NfcV"]);
  reader.switch(false);
  await expect(cancelled).rejects.toThrow("UserCancel");
  await expect(switchedOff).rejects.toThrow("RadioDisabled");
  await expect(reader.requestTechnology(["NfcV"])).rejects.toThrow("RadioDisabled");

  reader.switch(true);
  const found = reader.requestTechnology(["NfcA", "NfcV"]);
  reader.hold(tag);
  expect(await found).toBe("NfcV");
  expect(await reader.getTag()).toEqual({ id: tag.uid, techTypes: ["NfcV"] });

  await reader.cancelRequest();
  expect(await reader.requestTechnology(["NfcV"])).toBe("NfcV");
  reader.takeAway();
  await expect(reader.transceive("NfcV", Uint8Array.of(0x22))).rejects.toThrow("TransceiveError");
});
