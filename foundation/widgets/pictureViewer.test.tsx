// @vitest-environment happy-dom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test } from "vitest";

import { PictureViewer } from "./pictureViewer";

test("pictures follow each other from the start picture to either end", () => {
  const pictures = ["a", "b", "c"].map((name) => ({ uri: `https://pictures.example/${name}.png` }));
  render(<PictureViewer pictures={pictures} start={1} />);
  const shown = () => screen.getByText(/ \/ 3$/).textContent;
  const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
  const walk = ["Next", "Next", "Previous", "Previous", "Previous"].map((way) => {
    press(way);
    return shown();
  });
  expect(walk).toEqual(["3 / 3", "3 / 3", "2 / 3", "1 / 3", "1 / 3"]);
});
