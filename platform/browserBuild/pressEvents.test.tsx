// @vitest-environment happy-dom
import { render } from "@testing-library/react";
import { useLayoutEffect } from "react";
import { expect, test, vi } from "vitest";

import usePressEvents from "./pressEvents";

test("a button can be pressed as soon as it is rendered as enabled", () => {
  const onPress = vi.fn<() => void>();
  const press = { stopPropagation: () => undefined, altKey: false };
  function Button({ disabled }: { disabled: boolean }) {
    const { onClick } = usePressEvents(null, { disabled, onPress });
    useLayoutEffect(() => onClick({ ...press, currentTarget: document.body }));
    return null;
  }
  const { rerender } = render(<Button disabled />);
  expect(onPress).not.toHaveBeenCalled();
  rerender(<Button disabled={false} />);
  expect(onPress).toHaveBeenCalledOnce();
});
