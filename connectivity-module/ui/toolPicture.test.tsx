// @vitest-environment happy-dom
import { act, cleanup, render } from "@testing-library/react";
import { Image } from "react-native";
import { afterEach, expect, test, vi } from "vitest";

import { files } from "#/platform/files";

import { ToolPicture } from "./toolPicture";

vi.mock("react-native", async (original) => ({
  ...(await original<object>()),
  Image: vi.fn<() => null>(() => null),
}));
const drawn = vi.mocked(Image as unknown as (props: PictureProps) => null);
interface PictureProps {
  source: { uri?: string };
  resizeMode: string;
  onError: () => void;
}

afterEach(cleanup);

test.each([
  ["a photo that is there", async () => "blob:photo", "blob:photo"],
  ["a photo that is gone", async () => null, "model"],
  ["files that cannot be read", () => Promise.reject(new Error("No storage")), "model"],
])("%s", async (_name, uriOf, shown) => {
  vi.spyOn(files, "uriOf").mockImplementation(uriOf);
  const tool = { userToolImage: { uri: "photo.jpg" }, image: "quorlen/rvt18v" } as const;
  await act(async () => void render(<ToolPicture tool={tool} />));
  const last = () => drawn.mock.lastCall?.[0];
  const source = () => last()?.source.uri ?? "model";
  expect(source()).toBe(shown);
  expect(last()?.resizeMode).toBe(shown === "model" ? "contain" : "cover");
  // What is stored there is no picture.
  act(() => last()?.onError());
  expect(source()).toBe("model");
});
