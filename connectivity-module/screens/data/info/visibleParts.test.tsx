// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { afterEach, expect, test, vi } from "vitest";

import { windowHeight } from "#/platform/screen";

import { EndOfPart, useVisibleParts } from "./visibleParts";

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

test("a part is told of whenever its end comes into sight", async () => {
  let top = windowHeight + 1;
  vi.spyOn(HTMLElement.prototype, "getBoundingClientRect").mockImplementation(
    () => new DOMRect(0, top, 375, 0),
  );
  const onSeen = vi.fn<(part: string) => void>();
  function Page() {
    const { parts, look } = useVisibleParts(onSeen);
    return (
      <>
        <Text onPress={look}>Scroll</Text>
        <EndOfPart name="chart" parts={parts} />
      </>
    );
  }
  render(<Page />);
  const scrollTo = async (place: number, times: number) => {
    top = place;
    fireEvent.click(screen.getByText("Scroll"));
    // `measureInWindow` answers in a later turn of the event loop.
    await new Promise((done) => setTimeout(done));
    expect(onSeen).toHaveBeenCalledTimes(times);
  };
  await scrollTo(windowHeight + 1, 0);
  await scrollTo(windowHeight, 1);
  await scrollTo(300, 1);
  await scrollTo(-1, 1);
  await scrollTo(1, 2);
});
