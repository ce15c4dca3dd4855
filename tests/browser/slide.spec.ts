import { expect, test } from "./app";
import { pressBack } from "./steps/desk";
import { registerTools } from "./steps/home";

test.use({ member: "amir" });

test("pages slide over the one below and away again, but for the first", async ({ app }) => {
  await app.emulateMedia({ reducedMotion: "no-preference" });
  const devtools = await app.context().newCDPSession(app);
  await devtools.send("Animation.enable");
  const play = (playbackRate: number) =>
    devtools.send("Animation.setPlaybackRate", { playbackRate });
  const homePage = app.getByText("REGISTER TOOLS");

  await play(0);
  await app.reload();
  await expect(registerTools(app)).toBeInViewport({ ratio: 1 });

  await app.getByRole("button", { name: "Messages" }).click();
  const inbox = app.getByRole("button", { name: "Back" });
  await expect(inbox).toBeAttached();
  await expect(inbox).not.toBeInViewport();
  await expect(homePage).toBeVisible();

  await play(1);
  await expect(inbox).toBeInViewport({ ratio: 1 });
  await expect(homePage).toBeHidden();

  await pressBack(app);
  await expect(registerTools(app)).toBeInViewport({ ratio: 1 });
  await expect(app.getByText("Marketing")).toHaveCount(0);
});
