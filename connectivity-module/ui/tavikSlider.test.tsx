// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";

import { TavikSlider } from "./tavikSlider";

afterEach(cleanup);

/** A slider from 0 to 4, whose caller draws it when the test says so. */
function slider() {
  const onValueChange = vi.fn<(value: number) => void>();
  const draw = (value: number, disabled = false) => (
    <TavikSlider
      {...{ value, disabled, onValueChange }}
      minimumValue={0}
      maximumValue={4}
      step={1}
      minimumText="Low"
      maximumText="High"
    />
  );
  const { rerender } = render(draw(1));
  const thumb = () => screen.getByRole<HTMLInputElement>("slider");
  return {
    onValueChange,
    draw: (value: number, disabled?: boolean) => rerender(draw(value, disabled)),
    hold: () => fireEvent.pointerDown(thumb()),
    move: (value: number) => fireEvent.change(thumb(), { target: { value } }),
    release: () => fireEvent.lostPointerCapture(thumb()),
    leave: () => fireEvent.blur(thumb()),
    thumb: () => Number(thumb().value),
  };
}

test("a held thumb stays with the finger, and its release is told once", () => {
  const { onValueChange, draw, move, release, thumb } = slider();
  move(2);
  draw(4);
  expect(thumb()).toBe(2);
  move(3);
  expect(onValueChange).not.toHaveBeenCalled();
  release();
  release();
  expect(onValueChange.mock.calls).toEqual([[3]]);
  expect(thumb()).toBe(3);
});

test("a thumb that is let go where it stood tells its value, and one that was only passed by says nothing", () => {
  const { onValueChange, hold, release, leave } = slider();
  leave();
  expect(onValueChange).not.toHaveBeenCalled();
  hold();
  release();
  leave();
  expect(onValueChange.mock.calls).toEqual([[1]]);
});

test("a thumb that a key moves is let go with the focus, wherever the key is released", () => {
  const { onValueChange, move, leave } = slider();
  move(2);
  move(3);
  leave();
  expect(onValueChange.mock.calls).toEqual([[3]]);
});

test("a choice that the caller does not take up is undone when it draws again", () => {
  const { draw, move, release, thumb } = slider();
  move(3);
  release();
  draw(1);
  expect(thumb()).toBe(1);
});

test("a slider that is switched off under the finger lets go and chooses nothing", () => {
  const { onValueChange, draw, move, release, thumb } = slider();
  move(3);
  draw(1, true);
  release();
  expect(thumb()).toBe(1);
  expect(onValueChange).not.toHaveBeenCalled();
});
