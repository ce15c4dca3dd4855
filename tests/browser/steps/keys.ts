import type { Locator } from "@playwright/test";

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
  await tabTo(target);
  await target.page().keyboard.press(key);
}
