import { expect, test } from "./app";
import { registerTools } from "./steps/home";
import { openLoginPage } from "./steps/login";

test.use({ ownClock: true });

test("a page that does not arrive can be left, says what is wrong, and opens with the network", async ({
  app,
  backend,
}) => {
  await openLoginPage(app, backend, "MY");
  const scripts = "**/_expo/**";
  await app.route(scripts, (route) => route.abort());
  const toScan = app.getByText("Scan to check product information");
  const back = app.getByRole("button", { name: "Back" });

  await toScan.click();
  await back.click();
  await toScan.click();
  await expect(back).toBeVisible();
  await expect(app.getByText("Network Error")).toHaveCount(0);
  await app.clock.fastForward(5000);
  await expect(app.getByText("Network Error")).toBeVisible();

  await app.unroute(scripts);
  await app.clock.fastForward(1000);
  await expect(app.getByText("Network Error")).toHaveCount(0);
  await expect(app.getByText("Please scan the QR code")).toBeVisible();
});

test("a start whose page does not arrive says what is wrong, and goes on with the network", async ({
  app,
}) => {
  const script = "**/HomePage-*.js";
  await app.route(script, (route) => route.abort());
  await app.goto("/desk/log-in/amir");
  await expect(async () => {
    await app.clock.fastForward(5000);
    await expect(app.getByText("Network Error")).toBeVisible({ timeout: 500 });
  }).toPass();
  await expect(app.locator("#start")).toHaveCount(0);

  await app.unroute(script);
  await app.clock.fastForward(1000);
  await expect(registerTools(app)).toBeVisible();
});
