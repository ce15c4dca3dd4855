import type { Browser, Page } from "@playwright/test";

import type { Backend } from "#/stand-in/backend/server";

/** A fresh browser of the size of a phone; with `member`, that member is logged in. */
export async function newPhone(browser: Browser, backend: Backend, member?: string): Promise<Page> {
  const context = await browser.newContext({
    baseURL: backend.url,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
  });
  const page = await context.newPage();
  if (!member) {
    // Warm up the browser, since the app is rarely the first page of the day.
    await page.goto("/pictures/members/amir.png");
    return page;
  }
  // Logging in ends with a start of the app. Prevent it, since the start is still to be measured.
  await page.route("**/app/", (route) => route.abort());
  const loggedIn = page.waitForEvent("requestfailed");
  await page.goto(`/desk/log-in/${member}`);
  await loggedIn;
  await page.unrouteAll();
  return page;
}

/** About as slow as a cheap phone. */
export async function slowDown(page: Page): Promise<void> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
}

/**
 * A script for a page that logs the time from `start`, an expression, to the frame that shows a text. The page reports
 * it itself, since polling the page would slow it down.
 */
export const tellWhenShown = (text: string, start: string) => `(function look() {
  if (!document.body?.textContent.toLowerCase().includes(${JSON.stringify(text)})) requestAnimationFrame(look);
  else requestAnimationFrame(() => console.log("Shown after", performance.now() - ${start}));
})()`;

export async function timeShown(page: Page, act: () => Promise<unknown>): Promise<number> {
  const shown = page.waitForEvent("console", (line) => line.text().startsWith("Shown after"));
  await act();
  return Number((await shown).text().split(" ").at(-1));
}
