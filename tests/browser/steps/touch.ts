import type { Locator } from "@playwright/test";

/**
 * Taps beside what a dialog or menu shows, where it covers something else. Like a member it waits until the layer takes
 * touches, which it does not do while it fades in.
 */
export async function tapBeside(dialog: Locator, covered: Locator) {
  const { x, y } = (await covered.boundingBox())!;
  // The layer fills the window.
  await dialog.click({ position: { x: x + 10, y: y + 10 } });
}
