import type { Page } from "@playwright/test";

import { journalActions } from "#/connectivity-module/state/journal/journal";

import { expect, test } from "./app";
import { holdReply, pressBack, scriptReply, tapNotification } from "./steps/desk";
import { comingBanner, question, send, visitTools } from "./steps/tools";
import { addNfcTool } from "./steps/toolSettings";
import { drag } from "./steps/touch";

test.use({ member: "amir" });

const generateButton = (app: Page) => app.getByRole("button", { name: "Generate Report" });
const previewOf = (app: Page) => question(app, "Tool Usage Report");

/** Reads a tool with much usage, and opens its journal. */
async function openJournal(app: Page) {
  await visitTools(app);
  const { id } = await addNfcTool(app, "zandorPlus");
  await app.getByRole("button", { name: "Journal", exact: true }).click();
  await expect(generateButton(app)).toBeVisible();
  return id;
}

test("a member sees when and where a tool has worked, and shares a report of it", async ({
  app,
}) => {
  await openJournal(app);
  await expect(app.getByText("Pune, Maharashtra, India")).toBeVisible();

  const preview = previewOf(app);
  /** Creates the report, and returns the number of good joints in the chosen period. */
  const generate = async () => {
    await generateButton(app).click();
    const count = await preview
      .getByText(/^[\d,]+$/)
      .first()
      .textContent();
    return Number(count?.replace(",", ""));
  };
  const lately = await generate();
  await preview.getByRole("button", { name: "Close" }).click();
  await expect(app.getByRole("dialog")).toHaveCount(0);

  await app
    .getByRole("button", { name: /\d:\d\d/ })
    .first()
    .click();
  await app.getByRole("option").first().click();
  await app.getByRole("button", { name: "Save", exact: true }).click();
  expect(await generate()).toBeGreaterThan(lately);

  await preview.getByRole("button", { name: "Export" }).click();
  const shared = () => app.evaluate(() => window.desk.shared());
  await expect.poll(shared).toMatchObject([
    {
      title: "Tool Usage Report",
      type: "application/pdf",
      filename: expect.stringMatching(/^report-\d{10}-\d{10}$/) as unknown,
      url: expect.stringMatching(/^data:application\/pdf;base64,JVBERi/) as unknown,
    },
  ]);
  await expect(preview).toBeVisible();
});

test("a report without data leaves the page free, and its preview can be pulled away", async ({
  app,
}) => {
  const ptid = await openJournal(app);
  await scriptReply(app, {
    method: "GET",
    path: "/iot/*/power-tool/records/datalog/diff",
    status: 404,
  });
  const told = comingBanner(app, "Insufficient data to generate a report");
  await generateButton(app).click();
  await told;
  await expect(app.getByRole("dialog")).toHaveCount(0);

  await generateButton(app).click();
  await drag(previewOf(app).getByText("Tool Usage Report"), { y: 160 }, async () => {
    // Meanwhile the page below renders again.
    await send(app, journalActions.getToolGeocodeLatestSuccess(ptid, { city: "Pune" }));
    await expect(app.getByText("Pune", { exact: true })).toBeAttached();
  });
  await expect(app.getByRole("dialog")).toHaveCount(0);
});

test("data that come while another page is in front wait for the member", async ({ app }) => {
  await openJournal(app);
  const data = await holdReply(app, { path: "/iot/*/power-tool/records/datalog/diff" });
  await generateButton(app).click();
  await data.asked;
  await tapNotification(app);
  // The loading overlay belongs to the page below.
  await expect(app.getByRole("dialog")).toHaveCount(0);
  await data.arrive();
  await pressBack(app);
  await previewOf(app).getByRole("button", { name: "Close" }).click();
  await expect(app.getByRole("dialog")).toHaveCount(0);
});
