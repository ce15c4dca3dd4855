import {
  noParams,
  optionalParams,
  type ParamsOf,
  requiredParams,
  type RestOf,
} from "#/common/navigation/routeTable";

import type { ToolAlert } from "./alerts";

/** A page about one tool, by the id under which the module keeps it. */
const ofTool = requiredParams<{ id: string }>();

/** Every page of the module with what it is opened with. The first one opens first. */
export const moduleRoutes = {
  /** `allowBack` and `allowLogin`: opened from the host's login page. */
  landingPage: optionalParams<{ tab?: number; allowBack?: boolean; allowLogin?: boolean }>(),
  addToolsPage: noParams,
  /** `firstAdd`: the tool has just been added. */
  toolDetailsPage: requiredParams<{ id: string; firstAdd?: boolean }>(),
  /** `tab`: 0 for the usage, 1 for the tool itself, 2 for its service. */
  toolInfoPage: requiredParams<{ id: string; tab: 0 | 1 | 2; isNav?: boolean }>(),
  toolAlertsPage: ofTool,
  toolJournalPage: ofTool,
  alertDetail: requiredParams<{
    id: string;
    /** The alert as it was when the page was opened. */
    alert: ToolAlert;
    deleteAlert: (alertId: string) => void;
  }>(),
  workLightDetail: ofTool,
  userInterfaceDetail: ofTool,
  favorModeAdjustDetail: ofTool,
  favorModeAdjustDrillingDetail: ofTool,
  favorModeAdjustChisellingDetail: ofTool,
  favorModeAdjustYendraDetail: ofTool,
  favorModeAdjustRTH18V40CDetail: ofTool,
  favorModeAdjustRTH18V40CDrillingDetail: ofTool,
  favorModeAdjustRTH18V40CChisellingDetail: ofTool,
  favorModeSpeedLevelDetail: ofTool,
  restReminderDetail: ofTool,
  jawsCheckingReminderDetail: ofTool,
  maintenanceReminderDetail: ofTool,
  electronicAngleDetectionDetail: ofTool,
  rpmAdjustmentDetail: ofTool,
  dustExtractionDetail: ofTool,
  dailyELVReminderDetail: ofTool,
  serviceReminderWistelDetail: ofTool,
  serviceReminderDetailNFC: ofTool,
  torqueLevelDetail: ofTool,
  torqueLevelDetailNoJointType: ofTool,
  powerGuardDetail: ofTool,
  buzzerSoundDetail: ofTool,
  kickbackControlDetail: ofTool,
  favoriteTorqueLevelsDetail: requiredParams<{ id: string; levelsCount?: number }>(),
  factoryResetDetail: ofTool,
  helpCenterPage: optionalParams<{ id?: string }>(),
};

export type ModuleParams = ParamsOf<typeof moduleRoutes>;
export type ModuleRoute = keyof ModuleParams;

/** The arguments after the page's name in `navigate` and `replace`. */
export type ModuleRest<Name extends ModuleRoute> = RestOf<ModuleParams, Name>;

/** Navigates between the module's pages. Both screens and flows use it. */
export interface ModuleNavigation {
  navigate<Name extends ModuleRoute>(name: Name, ...params: ModuleRest<Name>): void;
  /** Opens a page in the place of the one on show. */
  replace<Name extends ModuleRoute>(name: Name, ...params: ModuleRest<Name>): void;
  goBack(): void;
  popToTop(): void;
}
