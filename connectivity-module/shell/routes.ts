import type { ComponentType } from "react";

import { laterPage } from "#/common/navigation/laterPage";

import LandingPage from "../screens/overview/landing/landingPage";
import type { ModuleRoute } from "../vocabulary/routes";

/** What draws each of the module's pages; the first one opens first. */
export const connectivityRoutes: Readonly<
  Record<ModuleRoute, ComponentType & { bring?: () => Promise<unknown> }>
> = {
  // Members arrive on it, so it comes with the navigator.
  landingPage: LandingPage,
  addToolsPage: laterPage(() => import("../screens/overview/add/addToolsPage")),
  toolDetailsPage: laterPage(() => import("../screens/overview/details/toolDetailsPage")),
  toolInfoPage: laterPage(() => import("../screens/data/info/toolInfoPage")),
  toolAlertsPage: laterPage(() => import("../screens/data/alerts/toolAlertsPage")),
  toolJournalPage: laterPage(() => import("../screens/data/journal/toolJournalPage")),
  alertDetail: laterPage(() => import("../screens/data/alerts/alertDetail")),
  workLightDetail: laterPage(() => import("../screens/features/settings/workLightDetail")),
  userInterfaceDetail: laterPage(() => import("../screens/features/settings/userInterfaceDetail")),
  favorModeAdjustDetail: laterPage(
    () => import("../screens/features/favourite/favorModeAdjustDetail"),
  ),
  favorModeAdjustDrillingDetail: laterPage(
    () => import("../screens/features/favourite/favorModeAdjustDrillingDetail"),
  ),
  favorModeAdjustChisellingDetail: laterPage(
    () => import("../screens/features/favourite/favorModeAdjustChisellingDetail"),
  ),
  favorModeAdjustYendraDetail: laterPage(
    () => import("../screens/features/favourite/favorModeAdjustYendraDetail"),
  ),
  favorModeAdjustRTH18V40CDetail: laterPage(
    () => import("../screens/features/favourite/favorModeAdjustRTH18V40CDetail"),
  ),
  favorModeAdjustRTH18V40CDrillingDetail: laterPage(
    () => import("../screens/features/favourite/favorModeAdjustRTH18V40CDrillingDetail"),
  ),
  favorModeAdjustRTH18V40CChisellingDetail: laterPage(
    () => import("../screens/features/favourite/favorModeAdjustRTH18V40CChisellingDetail"),
  ),
  favorModeSpeedLevelDetail: laterPage(
    () => import("../screens/features/favourite/favorModeSpeedLevelDetail"),
  ),
  restReminderDetail: laterPage(() => import("../screens/features/reminders/restReminderDetail")),
  jawsCheckingReminderDetail: laterPage(
    () => import("../screens/features/reminders/jawsCheckingReminderDetail"),
  ),
  maintenanceReminderDetail: laterPage(
    () => import("../screens/features/reminders/maintenanceReminderDetail"),
  ),
  electronicAngleDetectionDetail: laterPage(
    () => import("../screens/features/settings/electronicAngleDetectionDetail"),
  ),
  rpmAdjustmentDetail: laterPage(() => import("../screens/features/settings/rpmAdjustmentDetail")),
  dustExtractionDetail: laterPage(
    () => import("../screens/features/settings/dustExtractionDetail"),
  ),
  dailyELVReminderDetail: laterPage(
    () => import("../screens/features/reminders/dailyELVReminderDetail"),
  ),
  serviceReminderWistelDetail: laterPage(
    () => import("../screens/features/reminders/serviceReminderWistelDetail"),
  ),
  serviceReminderDetailNFC: laterPage(
    () => import("../screens/features/reminders/serviceReminderDetailNFC"),
  ),
  torqueLevelDetail: laterPage(() => import("../screens/features/torque/torqueLevelDetail")),
  torqueLevelDetailNoJointType: laterPage(
    () => import("../screens/features/torque/torqueLevelDetailNoJointType"),
  ),
  powerGuardDetail: laterPage(() => import("../screens/features/settings/powerGuardDetail")),
  buzzerSoundDetail: laterPage(() => import("../screens/features/settings/buzzerSoundDetail")),
  kickbackControlDetail: laterPage(
    () => import("../screens/features/settings/kickbackControlDetail"),
  ),
  favoriteTorqueLevelsDetail: laterPage(
    () => import("../screens/features/torque/favoriteTorqueLevelsDetail"),
  ),
  factoryResetDetail: laterPage(() => import("../screens/features/settings/factoryResetDetail")),
  helpCenterPage: laterPage(() => import("../screens/overview/help/helpCenterPage")),
};

/** Loads all pages ahead: they then open at once, also without a network. */
export async function bringPages(): Promise<void> {
  await Promise.all(Object.values(connectivityRoutes).map(async ({ bring }) => bring?.()));
}
