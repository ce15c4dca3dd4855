import { type ComponentType, lazy } from "react";

/** The module's pages; the first one opens first. */
export const connectivityRoutes: { name: string; component: ComponentType }[] = [
  { name: "landingPage", component: lazy(() => import("../screens/overview/landingPage")) },
  { name: "addToolsPage", component: lazy(() => import("../screens/overview/addToolsPage")) },
  { name: "toolDetailsPage", component: lazy(() => import("../screens/overview/toolDetailsPage")) },
  { name: "toolInfoPage", component: lazy(() => import("../screens/data/toolInfoPage")) },
  { name: "toolAlertsPage", component: lazy(() => import("../screens/data/toolAlertsPage")) },
  { name: "toolJournalPage", component: lazy(() => import("../screens/data/toolJournalPage")) },
  { name: "alertDetail", component: lazy(() => import("../screens/data/alertDetail")) },
  { name: "workLightDetail", component: lazy(() => import("../screens/features/workLightDetail")) },
  {
    name: "userInterfaceDetail",
    component: lazy(() => import("../screens/features/userInterfaceDetail")),
  },
  {
    name: "favorModeAdjustDetail",
    component: lazy(() => import("../screens/features/favorModeAdjustDetail")),
  },
  {
    name: "favorModeAdjustDrillingDetail",
    component: lazy(() => import("../screens/features/favorModeAdjustDrillingDetail")),
  },
  {
    name: "favorModeAdjustChisellingDetail",
    component: lazy(() => import("../screens/features/favorModeAdjustChisellingDetail")),
  },
  {
    name: "favorModeAdjustYendraDetail",
    component: lazy(() => import("../screens/features/favorModeAdjustYendraDetail")),
  },
  {
    name: "favorModeAdjustRTH18V40CDetail",
    component: lazy(() => import("../screens/features/favorModeAdjustRTH18V40CDetail")),
  },
  {
    name: "favorModeAdjustRTH18V40CDrillingDetail",
    component: lazy(() => import("../screens/features/favorModeAdjustRTH18V40CDrillingDetail")),
  },
  {
    name: "favorModeAdjustRTH18V40CChisellingDetail",
    component: lazy(() => import("../screens/features/favorModeAdjustRTH18V40CChisellingDetail")),
  },
  {
    name: "favorModeSpeedLevelDetail",
    component: lazy(() => import("../screens/features/favorModeSpeedLevelDetail")),
  },
  {
    name: "restReminderDetail",
    component: lazy(() => import("../screens/features/restReminderDetail")),
  },
  {
    name: "jawsCheckingReminderDetail",
    component: lazy(() => import("../screens/features/jawsCheckingReminderDetail")),
  },
  {
    name: "maintenanceReminderDetail",
    component: lazy(() => import("../screens/features/maintenanceReminderDetail")),
  },
  {
    name: "electronicAngleDetectionDetail",
    component: lazy(() => import("../screens/features/electronicAngleDetectionDetail")),
  },
  {
    name: "rpmAdjustmentDetail",
    component: lazy(() => import("../screens/features/rpmAdjustmentDetail")),
  },
  {
    name: "dustExtractionDetail",
    component: lazy(() => import("../screens/features/dustExtractionDetail")),
  },
  {
    name: "dailyELVReminderDetail",
    component: lazy(() => import("../screens/features/dailyELVReminderDetail")),
  },
  {
    name: "serviceReminderWistelDetail",
    component: lazy(() => import("../screens/features/serviceReminderWistelDetail")),
  },
  {
    name: "serviceReminderDetailNFC",
    component: lazy(() => import("../screens/features/serviceReminderDetailNFC")),
  },
  {
    name: "torqueLevelDetail",
    component: lazy(() => import("../screens/features/torqueLevelDetail")),
  },
  {
    name: "torqueLevelDetailNoJointType",
    component: lazy(() => import("../screens/features/torqueLevelDetailNoJointType")),
  },
  {
    name: "powerGuardDetail",
    component: lazy(() => import("../screens/features/powerGuardDetail")),
  },
  {
    name: "buzzerSoundDetail",
    component: lazy(() => import("../screens/features/buzzerSoundDetail")),
  },
  {
    name: "kickbackControlDetail",
    component: lazy(() => import("../screens/features/kickbackControlDetail")),
  },
  {
    name: "favoriteTorqueLevelsDetail",
    component: lazy(() => import("../screens/features/favoriteTorqueLevelsDetail")),
  },
  {
    name: "factoryResetDetail",
    component: lazy(() => import("../screens/features/factoryResetDetail")),
  },
  { name: "helpCenterPage", component: lazy(() => import("../screens/overview/helpCenterPage")) },
];
