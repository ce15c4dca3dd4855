import { ignoreElements, NEVER, type Observable, of, Subject, tap, throwError } from "rxjs";
import { describe, expect, test } from "vitest";

import { type CloudDataLogs, CloudRefusal } from "../cloud";
import type { Environment, PermissionResult } from "../environment";
import { moduleActions, type SavedSlices } from "../module";
import { createModuleStore } from "../moduleStore";
import { combineFlows } from "../operators/combineFlows";
import { pageActions } from "../pages";
import type { Flow, ModuleAction } from "../rootState";
import { hourMs } from "./activity";
import { journalActions } from "./journal";
import { journalFlows } from "./journalFlows";

const id = "3601AB";
const uuid = "5f0c0001-0000-4000-8000-000000000001";
const hours = [9 * hourMs, 5 * hourMs];
const request = { ptid: id, uuid, from: hourMs, to: 9 * hourMs, dataLogCapabilities: [], id };
const leave = pageActions.toolPageUnmount("JournalPage", id, true);

/** The key of the text that the member reads, or else the type of the action. */
function told(action: ModuleAction): string {
  if (action.type === "DISPLAY_MESSAGE_BANNER") return action.messageBanner.message;
  if (action.type === "DISPLAY_MESSAGE_MODAL") return action.message.modalId ?? action.type;
  return action.type;
}

/** The journal of one tool. */
function journal(
  api: Partial<Record<keyof Environment["api"], (...asked: never[]) => Observable<unknown>>>,
  permission: PermissionResult = "GRANTED",
  capabilities = {},
) {
  const sent: string[] = [];
  const listen: Flow = (action$) =>
    action$.pipe(
      tap((action) => void sent.push(told(action))),
      ignoreElements(),
    );
  const environment = {
    api,
    I18n: { tc: (key: string) => key.replace("messageBanner.journal.", "") },
    permissionsClient: {
      checkWriteMediaPermission: () => of("REQUESTABLE"),
      requestWriteMediaPermission: () => of(permission),
    },
  } as unknown as Environment;
  const store = createModuleStore(environment, combineFlows(journalFlows, listen));
  const devices = [{ id, ptId: id, isNfc: true, capabilities }];
  store.dispatch(moduleActions.rehydrated({ devices } as unknown as SavedSlices));
  return {
    sent,
    act: (action: ModuleAction) => {
      sent.length = 0;
      store.dispatch(action);
    },
    journals: () => store.getState().connectivity.journal,
  };
}

describe("the card of the journal", () => {
  test.each<[string, Observable<unknown>, string[]]>([
    ["opens it with two hours", of(hours), ["NAVIGATE_TO_PAGE"]],
    ["refuses one hour", of([hourMs]), ["loadInsufficientData"]],
    ["takes an answer without a list for a failure", of(undefined), ["loadFailed"]],
    ["tells of a failure", throwError(() => new Error("offline")), ["loadFailed"]],
  ])("%s, and ends the wait", (_case, answer, outcome) => {
    const { act, sent } = journal({ getJournalRecords: () => answer });
    act(journalActions.enterJournalTapped(id));
    expect(sent).toEqual(expect.arrayContaining(["DISPLAY_LOADING_MODAL", ...outcome]));
    expect(sent).toContain("CLEAR_LOADING_MODAL");
    expect(sent.includes("NAVIGATE_TO_PAGE")).toBe(outcome.includes("NAVIGATE_TO_PAGE"));
  });

  test("neither opens it for the next member nor keeps them waiting", () => {
    const answer = new Subject<number[]>();
    const { act, sent } = journal({ getJournalRecords: () => answer });
    act(journalActions.enterJournalTapped(id));
    act(moduleActions.logout());
    expect(sent).toContain("CLEAR_LOADING_MODAL");
    answer.next(hours);
    expect(sent).not.toContain("NAVIGATE_TO_PAGE");
  });

  test("names the tool by its UUID, which may be missing, and asks nothing about a tool that is gone", () => {
    const asked: string[] = [];
    const getJournalRecords = (ptId: string, told: string) => {
      asked.push(`${ptId} ${told}`);
      return of(hours);
    };
    journal({ getJournalRecords }).act(journalActions.enterJournalTapped(id));
    const { act, sent } = journal({ getJournalRecords }, "GRANTED", { UUID: { value: uuid } });
    act(journalActions.enterJournalTapped(id));
    expect(asked).toEqual([`${id} `, `${id} ${uuid}`]);
    act(journalActions.enterJournalTapped("gone"));
    expect(sent).toEqual(["journal/ENTER_JOURNAL_TAPPED"]);
  });
});

test("the hours of a tool are told by the days on which a report can start and end", () => {
  const at = (day: number, hour: number) => new Date(2026, 4, day, hour).getTime();
  const { act, journals } = journal({});
  act(journalActions.getToolActivitySuccess(id, [at(12, 23), at(11, 8), at(12, 7)]));
  expect(journals()[id]).toEqual({
    activityHourly: [at(11, 8), at(12, 7), at(12, 23)],
    activity: ["2026-05-11", "2026-05-12"],
    activityFromDaily: ["2026-05-11", "2026-05-12"],
    activityFromHourly: { "2026-05-11": [at(11, 8)], "2026-05-12": [at(12, 7)] },
    activityToDaily: ["2026-05-12", "2026-05-13"],
    activityToHourly: { "2026-05-12": [at(12, 8)], "2026-05-13": [at(13, 0)] },
  });
});

describe("a report", () => {
  test.each<[string, Observable<unknown>, PermissionResult, string]>([
    ["data", throwError(() => new CloudRefusal(404)), "GRANTED", "exportInsufficientData"],
    ["the cloud", throwError(() => new CloudRefusal(500)), "GRANTED", "exportFailed"],
    ["an answer with content", of(undefined), "GRANTED", "exportFailed"],
    ["the permission", NEVER, "DENIED", "mediaWritePermission"],
  ])("needs %s; without it the wait ends", (_case, answer, permission, refusal) => {
    const { act, sent } = journal({ getJournalDatalogs: () => answer }, permission);
    act(journalActions.exportButtonTapped(request));
    expect(sent[1]).toBe("DISPLAY_LOADING_MODAL");
    expect(sent.slice(-2)).toEqual([refusal, "CLEAR_LOADING_MODAL"]);
  });

  test("is that of the last period asked for", () => {
    const answers = [new Subject<CloudDataLogs>(), new Subject<CloudDataLogs>()];
    const [first, second] = answers;
    const { act, sent, journals } = journal({
      getJournalDatalogs: () => answers.shift() ?? NEVER,
    });
    act(journalActions.exportButtonTapped(request));
    act(journalActions.exportButtonTapped({ ...request, to: 8 * hourMs }));
    first?.next({ totalMotorRuntime: 1 });
    expect(journals()[id]?.datalogsFetchState).toBe("loading");
    expect(sent).not.toContain("CLEAR_LOADING_MODAL");
    second?.next({ totalMotorRuntime: 2 });
    expect(journals()[id]?.datalogs).toEqual({ totalMotorRuntime: 2 });
    expect(sent).toContain("CLEAR_LOADING_MODAL");
  });
});

test("nothing that the page has asked for comes after it was left", () => {
  const answer = new Subject<unknown>();
  const ask = () => answer;
  const { act, sent, journals } = journal({
    getJournalRecords: ask,
    getJournalGeocodeLatest: ask,
    getJournalDatalogs: ask,
  });
  act(journalActions.getToolActivitySuccess("another tool", hours));
  act(journalActions.getToolActivity(id, uuid, id));
  act(journalActions.getToolGeocodeLatest(id, uuid));
  act(journalActions.exportButtonTapped(request));
  act(leave);
  answer.next([]);
  expect(sent).toEqual([leave.type]);
  expect(journals()).toEqual({});
});
