import { serviceCentersPage, thirdApp } from "#/common/text/names";

export const maintenanceReminderDisclaimerTexts = {
  title: "LIMITED WARRANTY FOR TAVIK POWER TOOLS",
  content:
    `The owner or user of a Tavik power tool is responsible for having it maintained on the schedule that Tavik recommends. The user interface panel of the tool and the apps of Tavik (${thirdApp}, Kelvra, Tradeloom) show when maintenance is due.\n\n\n` +
    `For maintenance, please contact an authorized after-sales service of Tavik (${serviceCentersPage}).\n\n\n` +
    "The Tavik warranty does not cover:\n\n" +
    "• Damage that results from late, missing or improper maintenance.\n\n" +
    "• Parts that wear out in normal use, and the maintenance itself.\n\n\n" +
    "Please keep the records of all maintenance. Tavik may ask for them when you make a claim under the warranty.\n\n\n" +
    "The maintenance reminder light goes out once the scheduled maintenance is done:\n\n" +
    "• An authorized after-sales service resets the reminder for you.\n\n" +
    "• If the light is still on afterwards, you can reset the reminder in this app.\n\n" +
    "• Resetting the reminder does not replace the maintenance.\n\n" +
    "• The tool records each reset.\n\n" +
    "• After a reset, the time to the next maintenance starts again.",
};
