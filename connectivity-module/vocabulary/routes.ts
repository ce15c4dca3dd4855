import { notNamedYet, type ParamsOf, type RestOf } from "../../common/navigation/routeTable";

/** Every page of the module with what it is opened with. */
export const moduleRoutes = {
  landingPage: notNamedYet,
  addToolsPage: notNamedYet,
  toolDetailsPage: notNamedYet,
  toolInfoPage: notNamedYet,
  toolAlertsPage: notNamedYet,
  toolJournalPage: notNamedYet,
  alertDetail: notNamedYet,
  workLightDetail: notNamedYet,
  userInterfaceDetail: notNamedYet,
  favorModeAdjustDetail: notNamedYet,
  favorModeAdjustDrillingDetail: notNamedYet,
  favorModeAdjustChisellingDetail: notNamedYet,
  favorModeAdjustYendraDetail: notNamedYet,
  favorModeAdjustRTH18V40CDetail: notNamedYet,
  favorModeAdjustRTH18V40CDrillingDetail: notNamedYet,
  favorModeAdjustRTH18V40CChisellingDetail: notNamedYet,
  favorModeSpeedLevelDetail: notNamedYet,
  restReminderDetail: notNamedYet,
  jawsCheckingReminderDetail: notNamedYet,
  maintenanceReminderDetail: notNamedYet,
  electronicAngleDetectionDetail: notNamedYet,
  rpmAdjustmentDetail: notNamedYet,
  dustExtractionDetail: notNamedYet,
  dailyELVReminderDetail: notNamedYet,
  serviceReminderWistelDetail: notNamedYet,
  serviceReminderDetailNFC: notNamedYet,
  torqueLevelDetail: notNamedYet,
  torqueLevelDetailNoJointType: notNamedYet,
  powerGuardDetail: notNamedYet,
  buzzerSoundDetail: notNamedYet,
  kickbackControlDetail: notNamedYet,
  favoriteTorqueLevelsDetail: notNamedYet,
  factoryResetDetail: notNamedYet,
  helpCenterPage: notNamedYet,
};

export type ModuleParams = ParamsOf<typeof moduleRoutes>;
export type ModuleRoute = keyof ModuleParams;

/** What follows the name of a page wherever one is opened. */
export type ModuleRest<Name extends ModuleRoute> = RestOf<ModuleParams, Name>;

/** Leads from page to page, for screens and flows alike. */
export interface ModuleNavigation {
  navigate<Name extends ModuleRoute>(name: Name, ...params: ModuleRest<Name>): void;
  /** Opens a page in the place of the one on show. */
  replace<Name extends ModuleRoute>(name: Name, ...params: ModuleRest<Name>): void;
  goBack(): void;
  popToTop(): void;
}
