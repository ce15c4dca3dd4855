import type { Locator } from "@playwright/test";

// Whatever a finger does besides pressing something. `click` waits until its target takes touches, which a dialog does
// not do while it fades in; the mouse itself never waits.

/** Taps beside what a dialog or menu shows, where it covers something else. */
export async function tapBeside(dialog: Locator, covered: Locator) {
  const { x, y } = (await covered.boundingBox())!;
  // The layer fills the window.
  await dialog.click({ position: { x: x + 10, y: y + 10 } });
}

/** Drags something by its middle. `midway` runs while the finger rests on half the way. */
export async function drag(
  handle: Locator,
  { x = 0, y = 0 },
  midway: () => Promise<unknown> = () => Promise.resolve(),
) {
  await handle.hover();
  const { x: left, y: top, width, height } = (await handle.boundingBox())!;
  const [startX, startY] = [left + width / 2, top + height / 2];
  const { mouse } = handle.page();
  await mouse.down();
  await mouse.move(startX + x / 2, startY + y / 2, { steps: 5 });
  await midway();
  await mouse.move(startX + x, startY + y, { steps: 5 });
  await mouse.up();
}

/** Scrolls the list or text around something, by default to its end. */
export async function scroll(within: Locator, distance = 5000) {
  await within.hover();
  await within.page().mouse.wheel(0, distance);
}

/** Gives a finger that taps the place of a button at once, whatever lies there. */
export async function hastyFinger(button: Locator) {
  const { x, y } = (await button.boundingBox())!;
  return () => button.page().mouse.click(x + 20, y + 10);
}
