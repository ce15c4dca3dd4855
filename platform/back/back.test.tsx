// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { TextInput } from "react-native";
import { expect, test, vi } from "vitest";

import { back } from ".";

test("the back key works while an input has the focus", () => {
  const listener = vi.fn<() => boolean>(() => true);
  const end = back.add(listener);
  render(<TextInput aria-label="name" />);
  fireEvent.keyDown(screen.getByLabelText("name"), { key: "Escape" });
  expect(listener).toHaveBeenCalledOnce();
  end();
});
