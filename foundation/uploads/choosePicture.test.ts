import { beforeEach, expect, test, vi } from "vitest";

import type { ActionSheetOptions } from "#/common/overlays/actionSheet";
import { type PickedPicture, PicturesRefusedError } from "#/platform/pictures/contract";

import { choosePhotos, choosePicture } from "./choosePicture";

let press: string;
let offered: readonly string[];
let album: PickedPicture[];
let failure: Error | undefined;
const told = vi.hoisted(() => vi.fn<(how: string, text?: string) => void>());

vi.mock("#/common/overlays/actionSheet", () => ({
  showActionSheet: ({ options, onChoose }: ActionSheetOptions) => {
    offered = options;
    onChoose(options.indexOf(press));
  },
}));
vi.mock("#/common/overlays/alert", () => ({ showAlert: () => told("alert") }));
vi.mock("#/common/overlays/toast", () => ({
  Toast: { info: (text: string) => told("toast", text), loading: () => () => undefined },
}));
vi.mock("#/platform/pictures", () => ({
  pictures: { chooseFromAlbum: ({ limit = 1 } = {}) => pick(limit) },
}));
vi.mock("./photoCamera", () => ({ takePhoto: () => pick(1) }));

const pick = async (limit: number) => {
  if (failure) throw failure;
  return album.slice(0, limit);
};

const pictureOf = (size: number) => ({ size }) as PickedPicture;

beforeEach(() => {
  told.mockClear();
  failure = undefined;
  press = "Choose from album";
});

test.each<[string, Parameters<typeof choosePicture>[0], string[]]>([
  ["a first picture", {}, ["Choose from album", "Take Photo", "Cancel"]],
  ["another one", { canDelete: true }, ["Choose from album", "Take Photo", "Delete", "Cancel"]],
  ["a photo taken now", { cameraOnly: true }, ["Take Photo", "Cancel"]],
])("a form offers the ways to %s", async (_case, options, ways) => {
  press = "Cancel";
  expect(await choosePicture(options)).toBeUndefined();
  expect(offered).toEqual(ways);
});

test("a form's picture has at most 5 MiB", async () => {
  album = [pictureOf(5_242_880)];
  expect(await choosePicture()).toBe(album[0]);
  album = [pictureOf(5_242_881)];
  expect(await choosePicture()).toBeUndefined();
  expect(told.mock.calls).toEqual([["alert"]]);
});

test("photos fill the free places, and the too large ones among them are left out", async () => {
  album = [10_000_001, 10_000_000, 1, 1].map(pictureOf);
  expect(await choosePhotos({ limit: 3 })).toEqual([album[1], album[2]]);
  expect(told).toHaveBeenCalledExactlyOnceWith("toast", expect.stringContaining("too large"));
  press = "Take Photo";
  album = [pictureOf(1)];
  expect(await choosePhotos({ limit: 3 })).toEqual(album);
  press = "Cancel";
  expect(await choosePhotos({ limit: 3 })).toEqual([]);
});

test.each([
  ["Choose from album", new Error("No view controller"), "The picture could not be uploaded"],
  ["Take Photo", new Error("In use by another app"), "The picture could not be uploaded"],
  ["Take Photo", new PicturesRefusedError(), "No permissions, go to system setting"],
])("the member who presses %s is told of: %s", async (way, cause, text) => {
  vi.spyOn(console, "warn").mockImplementation(() => undefined);
  press = way;
  failure = cause;
  expect(await choosePicture()).toBeUndefined();
  expect(told).toHaveBeenCalledExactlyOnceWith("toast", expect.stringContaining(text));
});
