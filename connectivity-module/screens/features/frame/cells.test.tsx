// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { OverlayHost } from "#/common/overlays/layers";

import { PickerCell } from "./pickerCell";
import { SliderCell } from "./sliderCell";
import { useStaged } from "./useStaged";

beforeEach(() => {
  // With reduced motion the wheel closes at once, without sliding out.
  vi.stubGlobal("matchMedia", () => ({ matches: true }));
});
afterEach(cleanup);

test("a wheel sets the number itself, however the phone writes it, and goes when the row may not be changed", () => {
  const onChoose = vi.fn<(value: number) => void>();
  const page = (disabled: boolean, value?: number) => (
    <>
      <PickerCell
        text="Remind me after"
        value={value}
        values={[10_000, 1500, 2500]}
        textOf={(rivets) => `${rivets.toLocaleString("ar-EG")} rivets`}
        disabled={disabled}
        onChoose={onChoose}
      />
      <OverlayHost />
    </>
  );
  const open = () => fireEvent.click(screen.getByRole("button", { name: /Remind me/ }));
  // 2400 was set on the tool itself. The wheel doesn't offer it.
  const { rerender } = render(page(false, 2400));
  open();
  const save = screen.getByText("Save");
  expect(screen.getByRole("option", { selected: true }).textContent).toBe("٢٬٥٠٠ rivets");
  fireEvent.click(save);
  fireEvent.click(save);
  expect(onChoose.mock.calls).toEqual([[2500]]);

  open();
  rerender(page(true, 2400));
  expect(screen.queryByText("Save")).toBeNull();
  rerender(page(false));
  open();
  expect(screen.queryByText("Save")).toBeNull();
  expect(screen.getByText("N/A")).toBeTruthy();
});

test.each([
  ["a step", 90, "1"],
  ["a value between two steps", 89, "1"],
  ["more than the last step", 130, "2"],
])("a slider stands at the place of %s", (_what, value, position) => {
  const stops = [{ value: 80 }, { value: 90 }, { value: 100 }];
  render(<SliderCell value={value} stops={stops} onChoose={() => undefined} />);
  expect(screen.getByRole<HTMLInputElement>("slider").value).toBe(position);
});

test("where the step is unknown, no slider can be taken for it", () => {
  render(
    <SliderCell
      text="Brightness"
      stops={[{ value: 80 }, { value: 90 }]}
      onChoose={() => undefined}
    />,
  );
  expect(screen.getByText("N/A")).toBeTruthy();
  expect(screen.queryByRole("slider")).toBeNull();
});

test("a step that has a word is read out by it", () => {
  const stops = [
    { value: 80, text: "toolDetail.commonBrightness.adjustment.lower" },
    { value: 90 },
    { value: 100, text: "toolDetail.commonBrightness.adjustment.higher" },
  ] as const;
  render(<SliderCell value={80} stops={stops} onChoose={() => undefined} />);
  const slider = screen.getByRole("slider");
  const spoken = ["0", "1", "2"].map((value) => {
    fireEvent.change(slider, { target: { value } });
    return slider.getAttribute("aria-valuetext");
  });
  expect(spoken).toEqual(["Low", null, "High"]);
});

test("what was chosen gives way to what the tool reports, also when it has gone back to its old value", () => {
  function Page({ speeds }: { speeds: number[] }) {
    const [staged, stage] = useStaged(speeds);
    return <Text onPress={() => stage([900, 2000])}>{staged.join()}</Text>;
  }
  const { rerender } = render(<Page speeds={[900, 1500]} />);
  const shown = () => screen.getByText(/\d/);
  fireEvent.click(shown());
  // The tool was read again, and nothing has changed.
  rerender(<Page speeds={[900, 1500]} />);
  expect(shown().textContent).toBe("900,2000");
  // The new speeds show while they are written, and the old ones again when the tool refuses them.
  rerender(<Page speeds={[900, 2000]} />);
  rerender(<Page speeds={[900, 1500]} />);
  expect(shown().textContent).toBe("900,1500");
});
