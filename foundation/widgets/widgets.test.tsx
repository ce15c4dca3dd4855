// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";

import { DebounceButton } from "./debounceButton";
import { TavikTitle, type TavikTitleProps } from "./tavikTitle";
import { TouchableButton } from "./touchableButton";

afterEach(() => {
  vi.useRealTimers();
});

test.each<[string, (called: (name: string) => () => void) => TavikTitleProps, string[]]>([
  ["leaves the page", () => ({}), ["goBack"]],
  [
    "does what the page says, before all else",
    (called) => ({ backFunc: called("backFunc"), onSearch: true, clearSearch: called("clear") }),
    ["backFunc"],
  ],
  ["ends a search", (called) => ({ onSearch: true, clearSearch: called("clear") }), ["clear"]],
  ["stays in a search that cannot be ended", () => ({ onSearch: true }), []],
  [
    "ends a redemption",
    (called) => ({ onCoupon: true, clearCouponInterval: called("stop") }),
    ["stop"],
  ],
  [
    "asks before leaving a survey",
    (called) => ({ isSurvey: true, onSurveyBack: called("ask") }),
    ["ask"],
  ],
])("the back arrow %s", (_name, props, expected) => {
  const calls: string[] = [];
  const called = (name: string) => () => void calls.push(name);
  render(<TavikTitle navigation={{ goBack: called("goBack") }} {...props(called)} />);
  fireEvent.click(screen.getByLabelText("Back"));
  expect(calls).toEqual(expected);
});

test("presses within a second of the last one are dropped", () => {
  vi.useFakeTimers();
  const onPress = vi.fn<() => void>();
  render(<DebounceButton title="Send" onPress={onPress} />);
  const press = () => fireEvent.click(screen.getByText("Send"));
  press();
  vi.advanceTimersByTime(600);
  press();
  vi.advanceTimersByTime(900);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(1000);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([{ disabled: true }, { isLoading: true }])(
  "a button takes no press while %j",
  (state) => {
    const onPress = vi.fn<() => void>();
    render(<TouchableButton text="Send" onPress={onPress} {...state} />);
    fireEvent.click(screen.getByRole("button"));
    expect(onPress).not.toHaveBeenCalled();
    expect(screen.queryByText("Send") === null).toBe("isLoading" in state);
  },
);
