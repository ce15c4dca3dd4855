// @vitest-environment happy-dom
import { render } from "@testing-library/react";
import { expect, test } from "vitest";

import { LiveRegion } from "./liveRegion";
import { Text } from "./text";

test("a message that is given again is written anew, since browsers announce only what is new", () => {
  const draw = (times: number) => (
    <LiveRegion times={times}>
      <Text>Add an address</Text>
    </LiveRegion>
  );
  const { getByText, rerender } = render(draw(1));
  const first = getByText("Add an address");
  rerender(draw(1));
  expect(getByText("Add an address")).toBe(first);
  rerender(draw(2));
  expect(getByText("Add an address")).not.toBe(first);
});
