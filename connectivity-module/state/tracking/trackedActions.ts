import { Category } from "../cloud";
import { devicesState, lookupDevice } from "../devices/selectors";
import type { ConnectivityRootState, ModuleAction } from "../rootState";
import type { DeviceRecord } from "../tool/record";
import { stringifyActionWithError, toDetail, toErrorDetail } from "./details";
import type { Tracked } from "./tracking";

/** `tool`: the one that the action is about. */
type Track<Action> = (
  action: Action,
  tool: DeviceRecord | undefined,
  state: ConnectivityRootState,
) => Tracked;

const { PAGE_VIEW, SETTINGS_CHANGE, USER_ACTION, APP_RUNNING_ISSUE } = Category;

const did =
  (name: string): Track<unknown> =>
  (_action, tool) => ({ category: USER_ACTION, name, detail: toDetail(tool) });

const reset =
  (name: string): Track<unknown> =>
  (_action, tool) => ({ category: SETTINGS_CHANGE, name, detail: { ...toDetail(tool) } });

const switched =
  (name: string): Track<{ curValue: boolean; preValue: boolean }> =>
  ({ curValue, preValue }, tool) => ({
    category: SETTINGS_CHANGE,
    name,
    detail: { ...toDetail(tool), value: curValue, previousValue: preValue },
  });

const withAction =
  (category: Tracked["category"], name: string): Track<object> =>
  (action, tool) => ({
    category,
    name,
    detail: { ...toDetail(tool), action: stringifyActionWithError(action) },
  });

/** Bluetooth tools have no `uid`. A tap that accepts any tool has none either, and must not match them. */
const withTag = (uid: string | undefined, state: ConnectivityRootState) =>
  uid === undefined ? undefined : devicesState(state).find((tool) => tool.uid === uid);

const infoTabs = ["TOOL_USAGE", "TOOL_INFO"];

const tracked: {
  readonly [Type in ModuleAction["type"]]?: Track<Extract<ModuleAction, { type: Type }>>;
} = {
  "tool/InfoPage/TAB_SWITCHED": ({ index }, tool) => ({
    category: PAGE_VIEW,
    name: infoTabs[index] ?? "TOOL_SERVICE",
    detail: toDetail(tool),
  }),

  "device/RESET_FACTORY_SUCCESSFUL": reset("TOOL_RESTORE_FACTORY_SETTING"),
  "device/RESET_REMINDER_CURRENT_VALUE_SUCCESSFUL": reset("TOOL_MAINTENANCE_REMINDER_RESET"),
  "tool/RESET_SIMULATE_SERVICE_REMINDER_SUCCESSFUL": reset("TOOL_MAINTENANCE_REMINDER_RESET"),
  "tool/RESET_SERVICE_REMINDER_SUCCESSFUL": reset("TOOL_MAINTENANCE_REMINDER_RESET"),
  "device/RESET_REST_REMINDER_SUCCESSFUL": reset("TOOL_REST_REMINDER_RESET"),
  "device/RESET_ELV_REMINDER_SUCCESSFUL": reset("TOOL_ELV_REMINDER_RESET"),

  UPDATE_DEVICE_NAME: did("UPDATE_TOOL_NAME"),
  SAVE_DEVICE_IMAGE: did("UPDATE_TOOL_IMAGE"),
  CLEAR_DEVICE_IMAGE: did("UPDATE_TOOL_IMAGE"),
  "device/CONNECTED_TO_DEVICE": did("CONNECTED_TO_TOOL"),

  TOOL_EDIT_RPM_ON: switched("TOOL_EDIT_RPM_ON"),
  "tool/SWITCH_SIMULATE_SERVICE_REMINDER_SUCCESSFUL": switched("TOOL_MAINTENANCE_REMINDER_ON"),

  "nfc/TAP_SUCCESSFUL": ({ uid }, _tool, state) => ({
    category: USER_ACTION,
    name: "NFC_SCANNING_SUCCESS",
    detail: toDetail(withTag(uid, state)),
  }),
  "nfc/TAP_FAILED": (failure, _tool, state) => ({
    category: USER_ACTION,
    name: "NFC_SCANNING_FAILED",
    detail: toErrorDetail(withTag(failure.uid, state), failure),
  }),

  "journal/ENTER_JOURNAL_PRECHECK_FAILED": withAction(APP_RUNNING_ISSUE, "TOOL_JOURNAL"),
  "journal/GET_TOOL_ACTIVITY_FAILED": withAction(APP_RUNNING_ISSUE, "TOOL_JOURNAL"),
  "journal/GET_TOOL_DATALOG_IN_DATE_RANGE_SUCCESS": withAction(PAGE_VIEW, "TOOL_JOURNAL_PREVIEW"),
  "journal/GET_TOOL_DATALOG_IN_DATE_RANGE_FAILED": withAction(
    APP_RUNNING_ISSUE,
    "TOOL_JOURNAL_PREVIEW",
  ),
  "journal/REPORT_EXPORT_FAILED": withAction(APP_RUNNING_ISSUE, "TOOL_JOURNAL_PREVIEW"),
  "journal/REPORT_SHARED_SUCCESS": withAction(USER_ACTION, "GENERATE_JOURNAL"),
  "journal/REPORT_SHARED_FAILED": withAction(APP_RUNNING_ISSUE, "GENERATE_JOURNAL"),
};

const byType = new Map(Object.entries(tracked)) as ReadonlyMap<string, Track<ModuleAction>>;

/** "tool/WorkLightPage/MOUNT" is a view of the page "toolWorkLight". */
const viewOf: Track<ModuleAction> = ({ type }, tool) => ({
  category: PAGE_VIEW,
  name: type.replace(/_?Page\/MOUNT/i, "").replace("/", ""),
  detail: toDetail(tool),
});

export function trackedOf(action: ModuleAction, state: ConnectivityRootState): Tracked | undefined {
  const isView =
    action.type.endsWith("/MOUNT") && action.type !== "tool/SERVICE_MAINTENANCE_PAGE/MOUNT";
  const track = isView ? viewOf : byType.get(action.type);
  if (!track) return undefined;
  const tool = "id" in action && action.id ? lookupDevice(action.id, state) : undefined;
  return track(action, tool, state);
}
