import type { ComponentType } from "react";

import { lazyPage } from "#/common/navigation/lazyPage";

import LandingPage from "../screens/overview/landing/landingPage";
import type { ModuleRoute } from "../vocabulary/routes";

/** What draws each of the module's pages; the first one opens first. */
export const connectivityRoutes: Readonly<
  Record<ModuleRoute, ComponentType & { preload?: () => Promise<unknown> }>
> = {
  // Not loaded lazily, because the module opens with this page.
  landingPage: LandingPage,
  addToolsPage: lazyPage(() => import("../screens/overview/add/addToolsPage")),
  toolDetailsPage: lazyPage(() => import("../screens/overview/details/toolDetailsPage")),
  toolInfoPage: lazyPage(() => import("../screens/data/info/toolInfoPage")),
  toolAlertsPage: lazyPage(() => import("../screens/data/alerts/toolAlertsPage")),
  toolJournalPage: lazyPage(() => import("../screens/data/journal/toolJournalPage")),
  alertDetail: lazyPage(() => import("../screens/data/alerts/alertDetail")),
  workLightDetail: lazyPage(() => import("../screens/features/settings/workLightDetail")),
  userInterfaceDetail: lazyPage(() => import("../screens/features/settings/userInterfaceDetail")),
  favorModeAdjustDetail: lazyPage(
    () => import("../screens/features/favourite/favorModeAdjustDetail"),
  ),
  favorModeAdjustDrillingDetail: lazyPage(
    () => import("../screens/features/favourite/favorModeAdjustDrillingDetail"),
  ),
  favorModeAdjustChisellingDetail: lazyPage(
    () => import("../screens/features/favourite/favorModeAdjustChisellingDetail"),
  ),
  favorModeAdjustYendraDetail: lazyPage(
    () => import("../screens/features/favourite/favorModeAdjustYendraDetail"),
  ),
  favorModeAdjustRTH18V40CDetail: lazyPage(
    () => import("../screens/features/favourite/favorModeAdjustRTH18V40CDetail"),
  ),
  favorModeAdjustRTH18V40CDrillingDetail: lazyPage(
    () => import("../screens/features/favourite/favorModeAdjustRTH18V40CDrillingDetail"),
  ),
  favorModeAdjustRTH18V40CChisellingDetail: lazyPage(
    () => import("../screens/features/favourite/favorModeAdjustRTH18V40CChisellingDetail"),
  ),
  favorModeSpeedLevelDetail: lazyPage(
    () => import("../screens/features/favourite/favorModeSpeedLevelDetail"),
  ),
  restReminderDetail: lazyPage(() => import("../screens/features/reminders/restReminderDetail")),
  jawsCheckingReminderDetail: lazyPage(
    () => import("../screens/features/reminders/jawsCheckingReminderDetail"),
  ),
  maintenanceReminderDetail: lazyPage(
    () => import("../screens/features/reminders/maintenanceReminderDetail"),
  ),
  electronicAngleDetectionDetail: lazyPage(
    () => import("../screens/features/settings/electronicAngleDetectionDetail"),
  ),
  rpmAdjustmentDetail: lazyPage(() => import("../screens/features/settings/rpmAdjustmentDetail")),
  dustExtractionDetail: lazyPage(() => import("../screens/features/settings/dustExtractionDetail")),
  dailyELVReminderDetail: lazyPage(
    () => import("../screens/features/reminders/dailyELVReminderDetail"),
  ),
  serviceReminderWistelDetail: lazyPage(
    () => import("../screens/features/reminders/serviceReminderWistelDetail"),
  ),
  serviceReminderDetailNFC: lazyPage(
    () => import("../screens/features/reminders/serviceReminderDetailNFC"),
  ),
  torqueLevelDetail: lazyPage(() => import("../screens/features/torque/torqueLevelDetail")),
  torqueLevelDetailNoJointType: lazyPage(
    () => import("../screens/features/torque/torqueLevelDetailNoJointType"),
  ),
  powerGuardDetail: lazyPage(() => import("../screens/features/settings/powerGuardDetail")),
  buzzerSoundDetail: lazyPage(() => import("../screens/features/settings/buzzerSoundDetail")),
  kickbackControlDetail: lazyPage(
    () => import("../screens/features/settings/kickbackControlDetail"),
  ),
  favoriteTorqueLevelsDetail: lazyPage(
    () => import("../screens/features/torque/favoriteTorqueLevelsDetail"),
  ),
  factoryResetDetail: lazyPage(() => import("../screens/features/settings/factoryResetDetail")),
  helpCenterPage: lazyPage(() => import("../screens/overview/help/helpCenterPage")),
};
