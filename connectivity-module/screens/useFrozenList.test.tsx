// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { ScrollView, Text } from "react-native";
import { afterEach, expect, test, vi } from "vitest";

import { useFrozenList } from "./useFrozenList";

afterEach(() => {
  cleanup();
  vi.useRealTimers();
});
const finger = { changedTouches: [{ identifier: 0 }] };

test("a list that is sorted anew waits until no finger is on it and its press has come", () => {
  vi.useFakeTimers();
  function List({ tools }: { tools: readonly string[] }) {
    const [shown, touches] = useFrozenList(tools);
    return (
      <ScrollView {...touches}>
        <Text>{shown.join()}</Text>
      </ScrollView>
    );
  }
  const { rerender } = render(<List tools={["drill", "saw"]} />);
  const list = screen.getByText("drill,saw");
  rerender(<List tools={["saw", "drill"]} />);
  expect(list.textContent).toBe("saw,drill");
  fireEvent.touchStart(list, finger);
  rerender(<List tools={["router", "saw", "drill"]} />);
  rerender(<List tools={["drill", "router", "saw"]} />);
  expect(list.textContent).toBe("saw,drill");
  fireEvent.touchEnd(list, finger);
  expect(list.textContent).toBe("saw,drill");
  act(() => {
    vi.runAllTimers();
  });
  expect(list.textContent).toBe("drill,router,saw");
});
