import type { Locator } from "@playwright/test";

/** More than any page has to go through. */
const mostKeys = 100;

/** Goes there with the Tab key, as somebody without a pointer does. */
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
