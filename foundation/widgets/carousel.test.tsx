// @vitest-environment happy-dom
import { NavigationContext } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react";
import type { ContextType } from "react";
import { afterEach, expect, test, vi } from "vitest";

import { Carousel } from "./carousel";

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const navigation = {
  isFocused: () => true,
  addListener: () => () => undefined,
} as unknown as ContextType<typeof NavigationContext>;
const pages = ["Points", "Warranty"].map((label) => ({
  picture: "",
  label,
  onPress: () => undefined,
}));

test.each([
  { who: "somebody who only looks", wantsLessMotion: false, isAtBanner: false, turns: 2 },
  {
    who: "somebody who has come to a page by keys",
    wantsLessMotion: false,
    isAtBanner: true,
    turns: 0,
  },
  { who: "somebody who wants less motion", wantsLessMotion: true, isAtBanner: false, turns: 0 },
])("for $who the pages turn $turns times in nine seconds", (member) => {
  vi.useFakeTimers();
  vi.stubGlobal("matchMedia", () => ({ matches: member.wantsLessMotion }));
  render(
    <NavigationContext value={navigation}>
      <Carousel pages={pages} height={300} />
    </NavigationContext>,
  );
  if (member.isAtBanner) act(() => screen.getByRole("button", { name: "Points" }).focus());
  const scroll = vi.spyOn(Element.prototype, "scroll");
  act(() => void vi.advanceTimersByTime(9000));
  expect(scroll).toHaveBeenCalledTimes(member.turns);
  scroll.mockRestore();
});
