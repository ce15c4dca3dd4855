import { expect, test } from "vitest";

import { fromHex, toHex } from "../../link/hex";
import { ntagOperations } from "./ntagOperations";

const uid = "04a1b2c3d4e5f6";

/** A tag that gives these answers. */
function tagWith(answers: Record<string, string>, id = uid) {
  const reader = {
    getTag: () => Promise.resolve({ id, techTypes: ["NfcA"] }),
    transceive: (_technology: string, frame: Uint8Array) =>
      Promise.resolve(fromHex(answers[toHex(frame)] ?? "00")),
  };
  return ntagOperations(reader, fromHex(uid));
}

test("a passive tag is asked with its chip's commands", async () => {
  const tag = tagWith({
    "60": "0004040201000f03",
    "3a0404": "01020304",
    "3a003b": "11".repeat(240),
    "3a3c3d": "22".repeat(8),
    a20501020304: "0a",
    "3c00": "33".repeat(32),
  });
  expect(await tag.getVersion()).toEqual({
    vendorId: 4,
    productType: 4,
    productSubtype: 2,
    storageSize: 15,
  });
  expect(toHex(await tag.readPages(4))).toBe("01020304");
  expect(toHex(await tag.readPages(0, 61))).toBe("11".repeat(240) + "22".repeat(8));
  await tag.writePage(5, fromHex("01020304"));
  expect(await tag.readSignature()).toHaveLength(32);
});

test("a refusal and another tag in the field are failures", async () => {
  const refused = { name: "NXPSDKError", message: "TransceiveError" };
  await expect(tagWith({}).writePage(5, fromHex("01020304"))).rejects.toMatchObject(refused);
  await expect(tagWith({}).readPages(4)).rejects.toMatchObject(refused);
  const other = tagWith({ a20501020304: "0a" }, "04ffffffffffff");
  await expect(other.writePage(5, fromHex("01020304"))).rejects.toMatchObject(refused);
});
