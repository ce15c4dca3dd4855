import { expect, test } from "./app";
import { question, visitTools } from "./steps/tools";
import { addNfcTool } from "./steps/toolSettings";

test.use({ member: "amir" });

test("a member sees when and where a tool has worked, and shares a report of it", async ({
  app,
}) => {
  await visitTools(app);
  await addNfcTool(app, "zandorPlus");
  await app.getByRole("button", { name: "Journal", exact: true }).click();
  await expect(app.getByText("Pune, Maharashtra, India")).toBeVisible();

  const preview = question(app, "Tool Usage Report");
  /** How many joints came out well in the chosen period. */
  const generate = async () => {
    await app.getByRole("button", { name: "Generate Report" }).click();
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
