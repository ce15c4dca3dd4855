// @vitest-environment happy-dom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { expect, test, vi } from "vitest";

import { PullToRefresh } from ".";

test("a list that is pulled far enough loads again, however quickly it is let go", () => {
  const refresh = vi.fn<() => void>();
  render(
    <PullToRefresh refreshing={false} onRefresh={refresh}>
      <Text>Row</Text>
    </PullToRefresh>,
  );
  const row = screen.getByText("Row");
  for (const [distance, times] of [
    [100, 0],
    [200, 1],
  ] as const) {
    act(() => {
      fireEvent.mouseDown(row, { clientY: 300 });
      fireEvent.mouseMove(row, { clientY: 300 + distance });
      fireEvent.mouseUp(row);
    });
    expect(refresh).toHaveBeenCalledTimes(times);
  }
});
