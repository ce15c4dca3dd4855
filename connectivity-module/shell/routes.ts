import { type ComponentType, lazy } from "react";

import type { ModuleRoute } from "../vocabulary/routes";

/** What draws each of the module's pages; the first one opens first. */
export const connectivityRoutes: Readonly<Record<ModuleRoute, ComponentType>> = {
  landingPage: lazy(() => import("../screens/overview/landingPage")),
  addToolsPage: lazy(() => import("../screens/overview/addToolsPage")),
  toolDetailsPage: lazy(() => import("../screens/overview/toolDetailsPage")),
  toolInfoPage: lazy(() => import("../screens/data/toolInfoPage")),
  toolAlertsPage: lazy(() => import("../screens/data/toolAlertsPage")),
  toolJournalPage: lazy(() => import("../screens/data/toolJournalPage")),
  alertDetail: lazy(() => import("../screens/data/alertDetail")),
  workLightDetail: lazy(() => import("../screens/features/workLightDetail")),
  userInterfaceDetail: lazy(() => import("../screens/features/userInterfaceDetail")),
  favorModeAdjustDetail: lazy(() => import("../screens/features/favorModeAdjustDetail")),
  favorModeAdjustDrillingDetail: lazy(
    () => import("../screens/features/favorModeAdjustDrillingDetail"),
  ),
  favorModeAdjustChisellingDetail: lazy(
    () => import("../screens/features/favorModeAdjustChisellingDetail"),
  ),
  favorModeAdjustYendraDetail: lazy(
    () => import("../screens/features/favorModeAdjustYendraDetail"),
  ),
  favorModeAdjustRTH18V40CDetail: lazy(
    () => import("../screens/features/favorModeAdjustRTH18V40CDetail"),
  ),
  favorModeAdjustRTH18V40CDrillingDetail: lazy(
    () => import("../screens/features/favorModeAdjustRTH18V40CDrillingDetail"),
  ),
  favorModeAdjustRTH18V40CChisellingDetail: lazy(
    () => import("../screens/features/favorModeAdjustRTH18V40CChisellingDetail"),
  ),
  favorModeSpeedLevelDetail: lazy(() => import("../screens/features/favorModeSpeedLevelDetail")),
  restReminderDetail: lazy(() => import("../screens/features/restReminderDetail")),
  jawsCheckingReminderDetail: lazy(() => import("../screens/features/jawsCheckingReminderDetail")),
  maintenanceReminderDetail: lazy(() => import("../screens/features/maintenanceReminderDetail")),
  electronicAngleDetectionDetail: lazy(
    () => import("../screens/features/electronicAngleDetectionDetail"),
  ),
  rpmAdjustmentDetail: lazy(() => import("../screens/features/rpmAdjustmentDetail")),
  dustExtractionDetail: lazy(() => import("../screens/features/dustExtractionDetail")),
  dailyELVReminderDetail: lazy(() => import("../screens/features/dailyELVReminderDetail")),
  serviceReminderWistelDetail: lazy(
    () => import("../screens/features/serviceReminderWistelDetail"),
  ),
  serviceReminderDetailNFC: lazy(() => import("../screens/features/serviceReminderDetailNFC")),
  torqueLevelDetail: lazy(() => import("../screens/features/torqueLevelDetail")),
  torqueLevelDetailNoJointType: lazy(
    () => import("../screens/features/torqueLevelDetailNoJointType"),
  ),
  powerGuardDetail: lazy(() => import("../screens/features/powerGuardDetail")),
  buzzerSoundDetail: lazy(() => import("../screens/features/buzzerSoundDetail")),
  kickbackControlDetail: lazy(() => import("../screens/features/kickbackControlDetail")),
  favoriteTorqueLevelsDetail: lazy(() => import("../screens/features/favoriteTorqueLevelsDetail")),
  factoryResetDetail: lazy(() => import("../screens/features/factoryResetDetail")),
  helpCenterPage: lazy(() => import("../screens/overview/helpCenterPage")),
};
