import { expect, test, vi } from "vitest";

import type { Pictures } from "./contract";

/** The picker's result, and what was done with it. */
const phone = vi.hoisted(() => ({ asset: {}, steps: [] as object[] }));

vi.mock("expo-image-picker", () => ({
  launchImageLibraryAsync: async () => ({ assets: [phone.asset] }),
}));
vi.mock("expo-device", () => ({ isDevice: true }));
vi.mock("expo-file-system", () => ({
  File: class {
    size = 5;
  },
}));
vi.mock("expo-image-manipulator", () => {
  interface Size {
    width: number;
    height: number;
  }
  const image = (size: Size) => ({
    ...size,
    saveAsync: async () => ({ uri: "file:///cut.jpg", base64: "/9j/cut" }),
  });
  const steps = (size: Size) => ({
    crop(part: Size) {
      phone.steps.push(part);
      return steps({ width: part.width, height: part.height });
    },
    resize: steps,
    renderAsync: async () => image(size),
  });
  return {
    SaveFormat: { JPEG: "jpeg" },
    ImageManipulator: {
      manipulate: (source: string | Size) =>
        steps(typeof source === "string" ? (phone.asset as Size) : source),
    },
  };
});

// Imported without its types: those of the packages are the browser's here.
type Half = { pictures: Pictures };
const { pictures } = await vi.importActual<Half>("./index.ios");
const { pictures: onAndroid } = await vi.importActual<Half>("./index.android");

test.each([
  ["An iPhone", pictures],
  ["An Android phone", onAndroid],
])("%s gives a photo the type and size of its data", async (_phone, half) => {
  phone.asset = {
    uri: "file:///ImagePicker/1.heic",
    fileSize: 9_000_000,
    mimeType: "image/heic",
    width: 4032,
    height: 3024,
    base64: "/9j/4AA=",
  };
  expect(await half.chooseFromAlbum()).toEqual([
    {
      uri: "file:///ImagePicker/1.heic",
      size: 5,
      mime: "image/jpeg",
      width: 4032,
      height: 3024,
      data: "/9j/4AA=",
    },
  ]);
});

test.each([
  ["a large square", 3000, { originX: 0, originY: 750, width: 3000, height: 1500 }, [2000, 1000]],
  ["a small one", 900, { originX: 0, originY: 225, width: 900, height: 450 }, [900, 450]],
])("%s gets the wanted shape", async (_name, side, middle, [width, height]) => {
  phone.asset = { uri: "file:///1.jpg", width: side, height: side, base64: "/9j/whole" };
  phone.steps = [];
  const [picture] = await pictures.chooseFromAlbum({ crop: { width: 2000, height: 1000 } });
  expect(phone.steps).toEqual([middle]);
  expect(picture).toMatchObject({ uri: "file:///cut.jpg", data: "/9j/cut", width, height });
});
