import type { ReportKey } from "../cloud";
import { sliceReducer } from "../reducers";
import { historyKey, type IotSyncState, snapshotOf } from "./iot";

type History = IotSyncState["historyDataToSync"];

/** The history lies in one stored record, and Android reads no value back that is above 2 MB. */
const largestHistory = 400_000;

/** The oldest go first. */
function withinLimit(history: History): History {
  const newestFirst = Object.entries(history).reverse();
  let size = 0;
  const end = newestFirst.findIndex((entry) => {
    size += JSON.stringify(entry).length;
    return size > largestHistory;
  });
  return end < 0 ? history : Object.fromEntries(newestFirst.slice(0, end).reverse());
}

const keysOf = (history: readonly ReportKey[]) => new Set(history.map(historyKey));

/** Takes one try from each refused snapshot, and drops those that have none left. */
function withRefused(history: History, refused: readonly ReportKey[]): History {
  const keys = keysOf(refused);
  const entries = Object.entries(history).map(
    ([key, snapshot]) =>
      [key, keys.has(key) ? { ...snapshot, trySync: snapshot.trySync - 1 } : snapshot] as const,
  );
  return Object.fromEntries(entries.filter(([, { trySync }]) => trySync > 0));
}

function without(history: History, taken: readonly ReportKey[]): History {
  const keys = keysOf(taken);
  return Object.fromEntries(Object.entries(history).filter(([key]) => !keys.has(key)));
}

/**
 * Makes sure that a change of a tool counts as newer than the last upload, even if the phone's clock has been set back
 * since then. One second is allowed for, as the tool may have got its date a moment ago.
 */
const withNews = (state: IotSyncState, now: number): IotSyncState =>
  now > state.lastSyncDate ? state : { ...state, lastSyncDate: now - 1000 };

export const iotSyncReducer = sliceReducer<IotSyncState>(
  { lastSyncDate: 0, historyDataToSync: {} },
  {
    DEVICE_AUTDIT_DATA_UPDATED: (state, { timestamp }) => withNews(state, timestamp),
    "nfc/TOOL_READ_SUCCESSFUL": (state) => withNews(state, Date.now()),
    "nfc/TOOL_WRITE_SUCCESSFUL": (state) => withNews(state, Date.now()),
    IOT_SYNC_SUCCESSFUL: (state, { timestamp }) => ({ ...state, lastSyncDate: timestamp }),
    BACKUP_HISTORY_DATA: ({ historyDataToSync }, { timestamp, value }) => ({
      lastSyncDate: timestamp,
      historyDataToSync: withinLimit({
        ...historyDataToSync,
        ...Object.fromEntries(value.map((tool) => [historyKey(tool), snapshotOf(tool)])),
      }),
    }),
    IOT_SYNC_HISTORY_FAILED: (state, { history }) => ({
      ...state,
      historyDataToSync: withRefused(state.historyDataToSync, history),
    }),
    IOT_SYNC_HISTORY_SUCCESSFUL: (state, { history }) => ({
      ...state,
      historyDataToSync: without(state.historyDataToSync, history),
    }),
  },
);
