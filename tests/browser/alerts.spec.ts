import type { Page } from "@playwright/test";

import { expect, test } from "./app";
import { button } from "./steps/choices";
import { pressBack } from "./steps/desk";
import {
  answer,
  comingBanner,
  connectTool,
  pushAside,
  question,
  toolsPage,
  visitTools,
} from "./steps/tools";
import { tapBeside } from "./steps/touch";

test.use({ member: "amir" });

/** An alert in the list. Its title is followed by its time and text. */
const alert = (app: Page, title: string) =>
  app.getByRole("button", { name: new RegExp(`^${title}`) }).filter({ visible: true });

/** Reports these as the tool's only alerts. */
const report = (app: Page, ...alerts: string[]) =>
  app.evaluate((reported) => window.desk.send("fennic", { alerts: reported }), alerts);

const battery = "BATTERY_EVENT_TEMP_WARNING";
const motor = "POWERTRAIN_EVENT_MOTOR_TEMP_WARNING";
const electronics = "POWERTRAIN_EVENT_POWER_PCBA_TEMP_WARNING";

test("an alert is read, and deleted from the list or from its own page", async ({ app }) => {
  await visitTools(app);
  await connectTool(app, "fennic");
  await report(app, battery, motor);
  await button(app, "Alerts, 2").click();

  await alert(app, "Battery Warning!").click();
  const wholeText = app.getByText(/Otherwise, your tool may shut down/).filter({ visible: true });
  await expect(wholeText).toHaveCount(1);
  await pressBack(app);
  await pressBack(app);
  await button(app, "Alerts, 1").click();

  await pushAside(alert(app, "Battery Warning!"));
  await button(app, "Delete Battery Warning!").click();
  await answer(app, "delete this alert message?", "Cancel");
  await button(app, "Delete Battery Warning!").click();
  const deleted = comingBanner(app, "Alert message deleted.");
  await answer(app, "delete this alert message?", "Delete");
  await deleted;
  await expect(alert(app, "Battery Warning!")).toHaveCount(0);
  await button(app, "Options").click();
  // A tap beside the menu only closes it.
  await tapBeside(app.getByRole("dialog"), app.getByText("Motor Warning!"));
  await expect(app.getByRole("menuitem")).toHaveCount(0);

  await report(app, battery, motor, electronics);
  await alert(app, "Electronics Warning!").click();
  await button(app, "Options").click();
  await app.getByRole("menuitem", { name: "Delete Alert" }).click();
  await pressBack(app);
  await answer(app, "delete this alert message?", "Delete");
  await expect(alert(app, "Motor Warning!")).toBeVisible();
  await expect(alert(app, "Electronics Warning!")).toHaveCount(0);
  await expect(question(app, "delete this alert message?")).toHaveCount(0);

  await pressBack(app);
  await expect(toolsPage(app, "toolDetailsPage")).toBeVisible();
  await expect(button(app, "Alerts, 1")).toBeVisible();
});

test("several alerts are deleted together, without one that came meanwhile", async ({ app }) => {
  const edit = async () => {
    await button(app, "Options").click();
    await app.getByRole("menuitem", { name: "Edit Alerts" }).click();
  };
  const box = (name: string) => app.getByRole("checkbox", { name, exact: true });
  await visitTools(app);
  await connectTool(app, "fennic");
  await report(app, battery, motor);
  await button(app, "Alerts, 2").click();

  await edit();
  await expect(button(app, "Delete")).toBeDisabled();
  await box("Select All").click();
  await report(app, battery, motor, electronics);
  await expect(box("Electronics Warning!")).not.toBeChecked();
  await expect(box("Select All")).not.toBeChecked();
  await button(app, "Delete").click();
  await answer(app, "delete 2 alert messages?", "Cancel");
  await box("Motor Warning!").click();
  await button(app, "Delete").click();
  const deleted = comingBanner(app, "Alert messages deleted.");
  await answer(app, "delete 1 alert message?", "Delete");
  await deleted;
  await expect(alert(app, "Battery Warning!")).toHaveCount(0);
  await pressBack(app);
  await button(app, "Alerts, 2").click();

  await edit();
  await box("Select All").click();
  await button(app, "Delete").click();
  await answer(app, "delete 2 alert messages?", "Delete");
  await expect(app.getByText("No alert is the best alert.")).toBeVisible();
  await button(app, "Options").click();
  await expect(app.getByRole("menuitem", { name: "Edit Alerts" })).toBeDisabled();
});
