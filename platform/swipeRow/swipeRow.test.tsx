// @vitest-environment happy-dom
import { act, fireEvent, render, screen } from "@testing-library/react";
import { TouchableOpacity } from "react-native";
import { expect, test, vi } from "vitest";

import { SwipeRow } from ".";

test("the end of a swipe is not a press, but a key press afterwards is", () => {
  const press = vi.fn<() => void>();
  const turn = vi.fn<() => void>();
  render(
    <SwipeRow isOpen={false} onTurn={turn} action={null}>
      <TouchableOpacity role="button" onPress={press} />
    </SwipeRow>,
  );
  const row = screen.getByRole("button");
  Element.prototype.setPointerCapture = vi.fn<() => void>();
  // Quicker than the row is drawn.
  act(() => {
    fireEvent.pointerDown(row, { clientX: 100, buttons: 1 });
    fireEvent.pointerMove(row, { clientX: 60, buttons: 1 });
    fireEvent.pointerUp(row, { clientX: 60 });
  });
  expect(turn).toHaveBeenCalledOnce();
  fireEvent.click(row, { detail: 1 });
  expect(press).not.toHaveBeenCalled();
  fireEvent.click(row, { detail: 0 });
  expect(press).toHaveBeenCalledOnce();
});
