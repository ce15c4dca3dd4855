import { expect, test } from "./app";
import { button } from "./steps/choices";
import { pressBack } from "./steps/desk";
import { chooseCountry, identityPage } from "./steps/login";
import { answer, connectTool, settleIn, toolsPage, visitTools } from "./steps/tools";

test.describe("for a member", () => {
  test.use({ member: "amir" });

  test("a tool shows how it was used, and what it has done since", async ({ app }) => {
    await visitTools(app);
    await connectTool(app, "talura");
    await button(app, "Usage Data").click();
    // A member who changes their mind need not wait for the page.
    await expect(button(app, "Tool Info")).toHaveCount(0);
    await pressBack(app);
    await button(app, "Usage Data").click();
    await expect(app.getByText("62:00:00")).toBeVisible();
    await button(app, "Usage Distribution").click();
    await answer(app, "An overview of the tool's operating modes", "OK");

    await app.evaluate(() =>
      window.desk.send("talura", {
        holds: { MOTOR_TOTAL_RUNTIME: 3_636_000, MOTOR_WORKING_DIRECTION_HISTOGRAM: [1, 1, 1] },
      }),
    );
    // The phone reads the value every few seconds.
    await expect(app.getByText("101:00:00")).toBeVisible();
    await expect(app.getByText("34%", { exact: true })).toHaveCount(1);
    await expect(app.getByText("33%", { exact: true })).toHaveCount(2);
    await pressBack(app);

    await button(app, "Tool Info").click();
    await expect(app.getByText("Nov 2026")).toBeVisible();
    await pressBack(app);
    await button(app, "Maintenance").click();
    await expect(toolsPage(app, "toolInfoPage")).toBeVisible();
    await expect(app.getByText("02", { exact: true })).toBeVisible();
  });
});

test("who is not logged in sees that a tool was serviced, and is led to the login for the rest", async ({
  app,
  backend,
}) => {
  await chooseCountry(app, backend, "MY");
  await button(app, "Connected Tools").click();
  await settleIn(app);
  await connectTool(app, "selvane");
  await button(app, "Maintenance").click();
  await expect(toolsPage(app, "toolInfoPage")).toBeVisible();
  // Other status messages report work in progress.
  const notice = app.getByRole("status").filter({ hasText: "maintenance history" });
  await expect(notice).toBeVisible();
  await button(app, "Sign in to see the maintenance history").click();
  await expect(identityPage(app).getByText("Who are you today?")).toBeVisible();
});
