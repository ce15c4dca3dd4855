import type { Locator, Page } from "@playwright/test";

import { expect } from "../app";

/** Waits until nothing is loading, since a page takes no keys before. A click waits for that by itself. */
export const takesKeys = (app: Page) =>
  expect(app.getByRole("progressbar", { name: "Loading" })).toHaveCount(0);

/** More Tab presses than any page needs. */
const mostKeys = 100;

/** Moves the focus there with the Tab key, like somebody who uses no pointer. */
export async function tabTo(target: Locator) {
  await target.waitFor();
  const isFocused = () => target.evaluate((element) => element === document.activeElement);
  for (let count = 0; !(await isFocused()); count++) {
    if (count === mostKeys) throw new Error("No key leads there.");
    await target.page().keyboard.press("Tab");
  }
}

export async function pressByKeys(target: Locator, key: "Enter" | "Space" = "Enter") {
  await target.waitFor();
  await takesKeys(target.page());
  await tabTo(target);
  await target.page().keyboard.press(key);
}

/** Types a word as a phone's keyboard does: it writes the whole word again with each letter. */
export async function compose(field: Locator, word: string) {
  await field.focus();
  const page = field.page();
  const keyboard = await page.context().newCDPSession(page);
  for (let end = 1; end <= word.length; end++) {
    const text = word.slice(0, end);
    await keyboard.send("Input.imeSetComposition", {
      text,
      selectionStart: end,
      selectionEnd: end,
    });
  }
  await keyboard.send("Input.insertText", { text: word });
  await keyboard.detach();
}
