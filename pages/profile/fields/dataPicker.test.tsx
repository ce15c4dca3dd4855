// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { OverlayHost } from "#/common/overlays/layers";

import { DataPicker } from "./dataPicker";

test.each([
  ["a day near the old one", "05-01-1990", "7 Jan 1990", "1990-01-07"],
  ["the old one, left as it was", "05-01-1990", undefined, "1990-01-05"],
  ["nothing", "", undefined, null],
])("the calendar hands over %s", (_name, value, day, saved) => {
  const onSave = vi.fn<(day: string | null) => void>();
  render(
    <>
      <DataPicker value={value} onSave={onSave} onHide={() => undefined} />
      <OverlayHost />
    </>,
  );
  if (day) fireEvent.click(screen.getByRole("radio", { name: day }));
  fireEvent.click(screen.getByRole("button", { name: "Save" }));
  expect(onSave).toHaveBeenCalledExactlyOnceWith(saved);
});
