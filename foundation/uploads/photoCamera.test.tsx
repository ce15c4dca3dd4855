// @vitest-environment happy-dom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { useImperativeHandle } from "react";
import { expect, test, vi } from "vitest";

import { OverlayHost } from "#/common/overlays/layers";
import { Toast } from "#/common/overlays/toast";
import type { CameraViewProps } from "#/platform/camera/contract";

import { takePhoto } from "./photoCamera";

let endCamera: () => void;

vi.mock("#/platform/permissions", () => ({ permissions: { request: async () => ["granted"] } }));
vi.mock("#/platform/camera", () => ({
  CameraView({ ref, onReady }: CameraViewProps) {
    useImperativeHandle(ref, () => ({
      takePicture: () =>
        new Promise<never>((_taken, reject) => {
          endCamera = () => reject(new Error("The camera was closed"));
        }),
    }));
    return <button aria-label="Start camera" onClick={() => onReady?.(true)} />;
  },
}));

test("the member is told when a photo fails, but not after going back meanwhile", async () => {
  vi.stubGlobal("matchMedia", () => ({ matches: true }));
  vi.spyOn(console, "warn").mockImplementation(() => undefined);
  const toast = vi.spyOn(Toast, "info").mockReturnValue(() => undefined);
  render(<OverlayHost />);
  const taken = takePhoto();
  fireEvent.click(await screen.findByLabelText("Start camera"));
  const trigger = screen.getByRole("button", { name: "Take Photo" });

  fireEvent.click(trigger);
  await act(async () => endCamera());
  expect(toast).toHaveBeenCalledOnce();

  fireEvent.click(trigger);
  fireEvent.click(screen.getByRole("button", { name: "Back" }));
  expect(await taken).toEqual([]);
  await act(async () => endCamera());
  expect(toast).toHaveBeenCalledOnce();
});
