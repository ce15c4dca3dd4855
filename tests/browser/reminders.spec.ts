import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { pressBack } from "./steps/desk";
import {
  answer,
  comingBanner,
  connectTool,
  question,
  settled,
  toolsPage,
  visitTools,
} from "./steps/tools";
import { addNfcTool, letIn, openSetting, pressTwice, tap, turnWheel } from "./steps/toolSettings";
import { scroll } from "./steps/touch";

test.use({ member: "amir" });

const dialog = (app: Page) => app.getByRole("dialog");
const bar = (app: Page) =>
  app.getByRole("progressbar", { name: "Remaining" }).filter({ visible: true });

const happen = (app: Page, ...event: Parameters<typeof window.desk.send>) =>
  app.evaluate((sent) => window.desk.send(...sent), event);

/** The maintenances that the app knows about, by the tool's running time in minutes. */
const recorded = (app: Page, id: string) =>
  app.evaluate(async (tool) => {
    const { devices } = (await window.desk.toolsStore()).getState().connectivity;
    const { serviceRecords = [] } = devices.find((device) => device.id === tool) ?? {};
    return serviceRecords.map(({ toolUsageCounter }) => toolUsageCounter);
  }, id);

/** A double press counts as one answer. */
async function confirmReset(app: Page) {
  const asked = question(app, "Has your tool been maintained?");
  await pressTwice(app, asked.getByRole("button", { name: "OK" }));
}

/** From the press on the button to the last question. */
async function askForMaintenance(app: Page) {
  await pressTwice(app, button(app, "Reset"));
  const warranty = question(app, "LIMITED WARRANTY");
  await expect(warranty.getByRole("button", { name: "OK" })).toBeDisabled();
  await scroll(warranty.getByText(/owner or user/));
  await answer(app, "LIMITED WARRANTY", "OK");
}

async function confirmMaintenance(app: Page) {
  await askForMaintenance(app);
  await confirmReset(app);
}

test("a maintenance is called for, and on record once its reminder was reset", async ({ app }) => {
  await visitTools(app);
  const id = await connectTool(app, "selvane");
  await happen(app, "selvane", { hoursLater: 200 });
  await bar(app).click();
  await answer(app, "Maintenance required!", "OK");
  await expect(app.getByText("Please reset maintenance reminder")).toBeVisible();
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "10");

  await confirmMaintenance(app);
  const told = comingBanner(app, "Reminder has been reset!");
  await letIn(app, "selvane");
  await told;
  await expect(toolsPage(app, "toolInfoPage")).toBeVisible();
  expect(await recorded(app, id)).toEqual([1500, 2980, 18_840]);
  await pressBack(app);
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "100");
});

test.describe("with time in hand", () => {
  test.use({ ownClock: true });

  test("a maintenance that comes to nothing is not recorded, neither then nor with the next", async ({
    app,
  }) => {
    await visitTools(app);
    const id = await connectTool(app, "selvane");
    await openSetting(app, "Maintenance Reminder");
    await confirmMaintenance(app);
    await answer(app, "Authorize App", "Cancel");
    await expect(dialog(app)).toHaveCount(0);

    await app.evaluate(() => window.desk.fail("selvane", "refused", "SERVICE_REMINDER_SETTINGS"));
    await confirmMaintenance(app);
    await letIn(app, "selvane");
    await answer(app, "Transfer Not Possible", "OK");
    await expect(dialog(app)).toHaveCount(0);

    await app.evaluate(() => window.desk.fail("selvane", "silent", "SERVICE_REMINDER_SETTINGS"));
    await confirmMaintenance(app);
    await expect(dialog(app)).toContainText("Resetting");
    await app.evaluate(() => window.desk.drop("selvane"));
    await answer(app, "Transfer Not Possible", "OK");
    expect(await recorded(app, id)).toHaveLength(2);

    await askForMaintenance(app);
    await app.clock.pauseAt(Date.now() + 10_000);
    await answer(app, "Has your tool been maintained?", "OK");
    await app.clock.runFor(3000);
    await expect(app.getByText("Reminder has been reset!")).toBeVisible();
    // The services show when the message closes, but not if the member has moved on by then.
    await pressBack(app);
    await app.clock.runFor(5000);
    await expect(app.getByText("Reminder has been reset!")).toHaveCount(0);
    await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
    expect(await recorded(app, id)).toHaveLength(3);
  });

  for (const { tool, page, notice, later, count } of [
    {
      tool: "selvane",
      page: "Maintenance Reminder",
      notice: "Maintenance almost due!",
      later: "OK",
      count: 1440,
    },
    {
      tool: "quorlen",
      page: "Jaws Checking Reminder",
      notice: "Jaws Checking Due!",
      later: "Remind me later",
      count: 10_000,
    },
  ])
    test(`"${notice}" can be put off for the rest of the day`, async ({ app }) => {
      await visitTools(app);
      await connectTool(app, tool);
      await happen(app, tool, {
        holds: { SERVICE_REMINDER_SETTINGS: { ServiceReminderCounterCurrentValue: count } },
      });
      await openSetting(app, page);
      await answer(app, notice, later);
      await pressBack(app);
      await openSetting(app, page);
      await expect(dialog(app)).toHaveCount(0);
      await pressBack(app);
      await app.clock.setSystemTime(Date.now() + 24 * 3_600_000);
      await openSetting(app, page);
      await expect(question(app, notice)).toBeVisible();
    });
});

test("worn jaws are answered with a reset, or later", async ({ app }) => {
  await visitTools(app);
  await connectTool(app, "quorlen");
  await openSetting(app, "Jaws Checking Reminder");
  await app.getByRole("button", { name: "Remind me after" }).click();
  await turnWheel(app, "2,500 Rivets");
  await letIn(app, "quorlen");
  await settled(app);
  await expect(app.getByRole("button", { name: "Remind me after" })).toContainText("2,500 Rivets");

  await happen(app, "quorlen", {
    holds: { SERVICE_REMINDER_SETTINGS: { ServiceReminderCounterCurrentValue: 2500 } },
  });
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "10");
  await question(app, "Jaws Checking Due!").getByRole("button", { name: "Jaws replaced" }).click();
  await answer(app, "Have you checked the clamping jaws?", "Cancel");
  await question(app, "Jaws Checking Due!").getByRole("button", { name: "Jaws replaced" }).click();
  const told = comingBanner(app, "Jaws Checking Reminder has been reset!");
  await answer(app, "Have you checked the clamping jaws?", "OK");
  await told;
  await expect(dialog(app)).toHaveCount(0);
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "100");
});

test("a tool calls for its rest each time anew, and can be told that it has had it", async ({
  app,
}) => {
  await visitTools(app);
  await connectTool(app, "talura");
  await openSetting(app, "Rest Reminder");
  await app.getByRole("switch", { name: "Reminder" }).click();
  await letIn(app, "talura");
  const limit = app.getByRole("button", { name: "Remind me after" });
  await limit.click();
  await turnWheel(app, "30 minutes (Operating) - 10 minutes (Rest)");
  await expect(limit).toContainText("30 minutes");
  await expect(button(app, "Reset")).toBeDisabled();

  const rest = (isDue: boolean) =>
    happen(app, "talura", { alerts: isDue ? ["POWERTRAIN_EVENT_CYCLE_DURATION_ERROR"] : [] });
  for (const _time of ["first", "second"]) {
    await rest(true);
    await answer(app, "Tool Rest Reminder Due!", "OK");
    await expect(app.getByText("Please reset rest reminder")).toBeVisible();
    await expect(button(app, "Reset")).toBeEnabled();
    await rest(false);
    await expect(button(app, "Reset")).toBeDisabled();
  }
  await rest(true);
  await answer(app, "Tool Rest Reminder Due!", "OK");
  const told = comingBanner(app, "Rest Reminder has been reset!");
  await button(app, "Reset").click();
  await told;
  await expect(button(app, "Reset")).toBeDisabled();
});

test("who has reached the day's vibration is told at each visit, until somebody else takes over", async ({
  app,
}) => {
  await visitTools(app);
  await connectTool(app, "talura");
  await happen(app, "talura", {
    holds: { DAILY_ELV_REMINDER: { DailyElvReminderCounterCurrentValue: 86 } },
  });
  await openSetting(app, "Daily ELV Reminder");
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "23");
  await expect(button(app, "Daily Check-in")).toBeEnabled();
  await button(app, "What Is Daily ELV About?").click();
  await answer(app, "Exposure Limit Value", "OK");

  await happen(app, "talura", {
    holds: { DAILY_ELV_REMINDER: { DailyElvReminderCounterCurrentValue: 100 } },
  });
  await answer(app, "Daily ELV Cycle Limit Reached!", "OK");
  await pressBack(app);
  await openSetting(app, "Daily ELV Reminder");
  await answer(app, "Daily ELV Cycle Limit Reached!", "OK");
  await button(app, "Restart ELV Cycle").click();
  await answer(app, "only if another person takes over the tool", "OK");
  const told = comingBanner(app, "Daily ELV Reminder has been reset!");
  await letIn(app, "talura");
  await told;
  await expect(button(app, "Daily Check-in")).toBeEnabled();
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "100");
});

test("an NFC tool says that it is due for maintenance, and starts anew after a tap", async ({
  app,
}) => {
  await app.evaluate(() =>
    window.desk.send("ombrelQTB", {
      holds: {
        SERVICE_REMINDER_SETTINGS: {
          serviceReminderCounterCurrentValue: 1790,
          serviceReminderCounterAlertThreshold: 1800,
        },
      },
    }),
  );
  await visitTools(app);
  const { id } = await addNfcTool(app, "ombrelQTB");
  await answer(app, "Maintenance required!", "OK");
  await openSetting(app, "Maintenance Reminder");
  await answer(app, "Maintenance required!", "OK");

  const reminder = app.getByRole("switch", { name: "Reminder" });
  await reminder.click();
  await expect(reminder).not.toBeChecked();
  await question(app, "Standby Mode Activation").getByRole("checkbox").click();
  await answer(app, "Standby Mode Activation", "OK");
  await expect(bar(app)).toBeVisible();
  await answer(app, "Ready to Scan", "Cancel");
  await expect(reminder).toBeChecked();

  await button(app, "Reset").click();
  await confirmReset(app);
  await tap(app, "ombrelQTB");
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "100");
  expect(await recorded(app, id)).toEqual([4800]);
});

test("the reminder of a new NFC tool says what its switch and its button wait for", async ({
  app,
}) => {
  await visitTools(app);
  await addNfcTool(app, "lurit");
  await openSetting(app, "Maintenance Reminder");
  const switchedOff = app.getByText("switched off once the motor has run for 60 hours");
  const reset = app.getByText("reset once the first maintenance is almost due");
  await expect(app.getByRole("switch", { name: "Reminder" })).toBeDisabled();
  await expect(button(app, "Reset")).toBeDisabled();
  await expect(switchedOff).toBeVisible();
  await expect(reset).toBeVisible();

  await happen(app, "lurit", { hoursLater: 30 });
  await button(app, "Refresh").click();
  await tap(app, "lurit");
  await expect(app.getByRole("switch", { name: "Reminder" })).toBeEnabled();
  await expect(switchedOff).toHaveCount(0);
  await expect(reset).toHaveCount(0);
});

test("the app reminds of the maintenance of a tool that does not do so itself", async ({ app }) => {
  await visitTools(app);
  const { id } = await addNfcTool(app, "wistelP");
  await openSetting(app, "Maintenance Reminder");
  const reminder = app.getByRole("switch", { name: "Reminder" });
  await reminder.click();
  await expect(reminder).not.toBeChecked();
  await tap(app, "wistelP");
  await expect(reminder).toBeChecked();
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "100");

  await happen(app, "wistelP", { hoursLater: 200 });
  await button(app, "Refresh").click();
  await tap(app, "wistelP");
  await answer(app, "Maintenance required!", "OK");
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "10");
  await button(app, "Reset").click();
  await answer(app, "Has your tool been maintained?", "OK");
  await tap(app, "wistelP");
  await expect(bar(app)).toHaveAttribute("aria-valuenow", "100");
  expect(await recorded(app, id)).toHaveLength(1);
});
