import { readFileSync } from "node:fs";
import { createRequire } from "node:module";

import bwip from "bwip-js/node";
import { encode } from "jpeg-js";
import { expect, test, vi } from "vitest";
import { prepareZXingModule, readBarcodes } from "zxing-wasm/reader";

import type { Barcode } from "./contract";
import { lightCodeIn } from "./lightCodes";
import { negative } from "./negative";

/** On an Android phone without Google's store. */
vi.mock("expo-camera", () => ({
  CameraView: { isModernBarcodeScannerAvailable: false },
  scanFromURLAsync: () => Promise.reject(new Error("MLKit is not available on this device.")),
}));
vi.mock("expo-file-system", () => ({
  File: class {
    write() {}
  },
  Paths: {},
}));
vi.mock("expo-mlkit-ocr", () => ({}));
const { lightCodesIn } = await vi.importActual<{
  lightCodesIn: (jpeg: Uint8Array) => Promise<Barcode[]>;
}>("./stillReader.android");

/** A photo of a code that is light on dark. */
function lightOnDark(text: string, bcid = "datamatrix"): Uint8Array {
  const [code] = bwip.raw({ bcid, text });
  if (!code || !("pixs" in code)) throw new Error("No code drawn");
  const scale = 6;
  const side = (code.pixx + 4) * scale;
  const data = new Uint8Array(side * side * 4);
  for (let at = 0; at < side * side; at++) {
    const [x, y] = [Math.floor((at % side) / scale) - 2, Math.floor(at / side / scale) - 2];
    const inside = x >= 0 && y >= 0 && x < code.pixx && y < code.pixy;
    data.fill(inside && code.pixs[y * code.pixx + x] ? 230 : 25, at * 4, at * 4 + 3);
  }
  return encode({ data, width: side, height: side }, 50).data;
}

/** An 8-bit picture from its palette and its rows of whole words, as Windows Bitmap defines them. */
function pictureOf(bmp: Uint8Array): ImageData {
  const head = new DataView(bmp.buffer);
  const [start, width, height] = [10, 18, 22].map((at) => Math.abs(head.getInt32(at, true))) as [
    number,
    number,
    number,
  ];
  const data = new Uint8ClampedArray(width * height * 4);
  for (let at = 0; at < width * height; at++) {
    const pixel =
      bmp[start + Math.floor(at / width) * Math.ceil(width / 4) * 4 + (at % width)] ?? 0;
    data.set(bmp.subarray(54 + pixel * 4, 57 + pixel * 4), at * 4);
  }
  return { width, height, data, colorSpace: "srgb" };
}

test("a reader for dark codes finds a light one in the inverted picture", async () => {
  const wasm = createRequire(import.meta.url).resolve("zxing-wasm/reader/zxing_reader.wasm");
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(readFileSync(wasm)).buffer } });
  const read = async (picture: Uint8Array | ImageData) =>
    (await readBarcodes(picture, { formats: ["DataMatrix"], tryInvert: false })).map(
      (code) => code.text,
    );

  const photo = lightOnDark("80103611J100248011401000002");
  expect(await read(photo)).toEqual([]);
  expect(await read(pictureOf(negative(photo)))).toEqual(["80103611J100248011401000002"]);
});

test.each([
  ["datamatrix", { format: "DATA_MATRIX", type: "datamatrix" }],
  ["qrcode", { format: "QR_CODE", type: "qr" }],
])("a light %s is found without the phone's reader, too", (kind, found) => {
  const data = "80103611J100248011401000002";
  expect(lightCodeIn(lightOnDark(data, kind))).toEqual({ data, ...found });
});

test("a light code is found on an Android phone without Google's store", async () => {
  const data = "80103611J100248011401000002";
  expect(await lightCodesIn(lightOnDark(data))).toMatchObject([{ data }]);
});

test("no code is found in a picture without one", () => {
  const blank = encode({ data: new Uint8Array(64 * 64 * 4).fill(255), width: 64, height: 64 }, 50);
  expect(lightCodeIn(blank.data)).toBeUndefined();
});
