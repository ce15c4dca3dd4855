// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { OverlayHost } from "#/common/overlays/layers";

import { ConnectivityColors } from "../vocabulary/palette";
import { AccordionList } from "./accordionList";
import { chargeOf } from "./batteryLevels";
import { SwitchCell } from "./switchCell";
import { TavikModal } from "./tavikModal";

beforeEach(() => {
  // Without movement everything opens and closes at once.
  vi.stubGlobal("matchMedia", () => ({ matches: true }));
});
afterEach(cleanup);

test("a dialog is answered by its buttons alone, and goes with the page's wish", () => {
  const onPress = vi.fn<() => void>();
  const page = (isAsking: boolean) => (
    <>
      {isAsking && (
        <TavikModal
          buttons={[
            { text: "Remove", disabled: true, onPress },
            { text: "Cancel", type: "secondary", onPress },
          ]}
        >
          <Text>Remove this tool?</Text>
        </TavikModal>
      )}
      <OverlayHost />
    </>
  );
  const { rerender } = render(page(true));
  fireEvent.click(screen.getByRole("dialog"));
  fireEvent.click(screen.getByText("Remove"));
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText("Cancel"));
  expect(onPress).toHaveBeenCalledOnce();
  expect(screen.getByText("Remove this tool?")).toBeTruthy();
  rerender(page(false));
  expect(screen.queryByRole("dialog")).toBeNull();
});

test.each([
  ["closes the others", false, ["second"]],
  ["leaves the others open", true, ["first", "second", "third"]],
])("a section that opens %s", async (_what, expandMultiple, open) => {
  const sections = ["first", "second", "third"].map((title) => ({
    title: `open ${title}`,
    component: <Text>{title}</Text>,
  }));
  render(<AccordionList {...{ sections, expandMultiple }} activeIndex={[0, 2]} />);
  const shown = () => screen.queryAllByText(/^\w+$/).map(({ textContent }) => textContent);
  expect(shown()).toEqual(["first", "third"]);
  await act(async () => void fireEvent.click(screen.getByText("open second")));
  await vi.waitFor(() => expect(shown()).toEqual(open));
  await act(async () => void fireEvent.click(screen.getByText("open second")));
  await vi.waitFor(() => expect(shown()).toEqual(open.filter((name) => name !== "second")));
});

test("only its switch changes a setting, unless it cannot be changed, and shows what its caller says", () => {
  const called = vi.fn<(value?: boolean) => void>();
  const draw = (disabled: boolean) => (
    <SwitchCell
      text="Flight mode"
      value={false}
      disabled={disabled}
      onValueChange={called}
      infoTapped={() => called()}
    />
  );
  const { rerender } = render(draw(true));
  const press = () => {
    fireEvent.click(screen.getByRole("button"));
    fireEvent.click(screen.getByText("Flight mode"));
    fireEvent.click(screen.getByRole("switch"));
  };
  press();
  expect(called).not.toHaveBeenCalled();
  rerender(draw(false));
  press();
  expect(called.mock.calls).toEqual([[], [true]]);
  expect(screen.getByRole<HTMLInputElement>("switch").checked).toBe(false);
});

test.each([
  [81, 5, "tavikGreen70"],
  [80, 4, "tavikGreen70"],
  [21, 2, "tavikGreen70"],
  [20, 1, "tavikYellow85"],
  [1, 1, "tavikRed60"],
  [undefined, 1, "tavikRed60"],
] as const)("a battery with %s percent shows %d bars", (level, bars, color) => {
  expect(chargeOf(level)).toMatchObject({ bars, color: ConnectivityColors[color] });
});
