// @vitest-environment happy-dom
import { render } from "@testing-library/react";
import { expect, test } from "vitest";

import { WebView } from ".";

test("each page gets a new frame, so that the browser paints it even if pages change quickly", () => {
  const page = (html: string) => <WebView source={{ html }} />;
  const { container, rerender } = render(page("<p>first</p>"));
  const frame = () => container.querySelector("iframe");
  const first = frame();
  rerender(page("<p>first</p>"));
  expect(frame()).toBe(first);
  rerender(page("<p>second</p>"));
  expect(frame()).not.toBe(first);
});
