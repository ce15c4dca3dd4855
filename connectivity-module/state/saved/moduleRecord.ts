import type { Store } from "redux";

import {
  createSealer,
  isRecord,
  keepRecord,
  type Persistor,
  withFirstValues,
} from "../../../common/store/savedRecord";
import type { KeyValue } from "../../../platform/keyValue/contract";
import type { Secrets } from "../../../platform/secrets/contract";
import {
  getToolMasterDataByElo,
  getToolMasterDataByEloAndToolName,
} from "../../catalogue/toolMasterData";
import { type IotSyncState, snapshotOf } from "../iot/iot";
import { moduleActions, type SavedSlices } from "../module";
import type { ConnectivityRootState, ModuleAction } from "../rootState";
import type { DeviceRecord } from "../tool/record";
import type { TrackingState } from "../tracking/tracking";
import { pickKnownTools } from "./knownTools";
import { migrateToV2 } from "./migrateToV2";

type Stored = Readonly<Record<string, unknown>>;

const key = "connectivity";
const version = 2;
const isOld = (stored: Stored): boolean => !(Number(stored["version"]) >= version);

/** The tools know this phone by their tokens, so these lie sealed beside them. */
function withoutToken<Tool extends { accessToken?: unknown }>({
  accessToken: _secret,
  ...tool
}: Tool) {
  return tool;
}

/** The records in a record; others in their place were not stored by the module. */
const recordsIn = (value: unknown): [name: string, entry: Stored][] =>
  isRecord(value)
    ? Object.entries(value).flatMap(([name, entry]) => (isRecord(entry) ? [[name, entry]] : []))
    : [];

const lists = ["toolAlerts", "serviceRecords", "failures"];
const texts = ["baretoolNumber", "serialNumber", "userToolName"];

/** What everything that reads a tool's record relies on: one odd field would keep every page from opening. */
const checked = (saved: Stored): Stored => ({
  ...saved,
  ...Object.fromEntries([
    ...lists.flatMap((name) => {
      const list = saved[name];
      return list === undefined ? [] : [[name, Array.isArray(list) ? list.filter(isRecord) : []]];
    }),
    ...texts
      .filter((name) => name in saved && typeof saved[name] !== "string")
      .map((name) => [name, undefined]),
  ]),
  capabilities: Object.fromEntries(recordsIn(saved["capabilities"])),
});

/** Earlier versions kept all that they knew of the tool. One that cannot be named to the cloud would never leave. */
const historyFromRecord = (saved: unknown): IotSyncState["historyDataToSync"] =>
  Object.fromEntries(
    recordsIn(saved)
      .filter(([, { ptId }]) => typeof ptId === "string" && ptId)
      .map(([key, snapshot]) => {
        const tool = checked(snapshot) as unknown as DeviceRecord;
        return [key, snapshotOf(tool, Number(snapshot["trySync"]) || undefined)];
      }),
  );

/** Earlier versions kept pictures by numbers of their own. In place of these a tool gets the picture of its family. */
function picturesOf({ image }: Stored, eloNumber: string): Partial<DeviceRecord> {
  const models = getToolMasterDataByElo(eloNumber) ?? [];
  const model = models.find((each) => each.image === image) ?? models[0];
  return { image: model?.image, thumbImage: model?.thumbImage };
}

/** A stored tool as the app finds it at its start: out of reach, and with today's data of its model. */
function backFromRecord(saved: Stored, tokens: Stored): DeviceRecord[] {
  const { id, ptId, eloNumber, toolName, isRepaired, isNfc } = saved;
  // Nobody could tell which tool it is.
  if (typeof id !== "string" || typeof eloNumber !== "string" || typeof toolName !== "string")
    return [];
  // Earlier versions laid the advertised name over that of the model that the member chose.
  const masterData =
    isRepaired && !isNfc ? undefined : getToolMasterDataByEloAndToolName(eloNumber, toolName);
  const tool = {
    ...checked(saved),
    ptId: ptId ?? "",
    ...(masterData ?? picturesOf(saved, eloNumber)),
    ...(!saved["_comoId"] && { _comoId: id, id: ptId || id }),
    // Earlier versions kept it with the tool.
    accessToken: tokens[id] ?? saved["accessToken"],
    connected: false,
    isConnectedToMobileClient: false,
    lastScannedDate: null,
    numberOfConnectionError: 0,
    _status: {},
  };
  return [tool as unknown as DeviceRecord];
}

/** Earlier versions told tools apart by their modules, which can be exchanged. The latest record of a tool stays. */
function oncePerTool(tools: readonly DeviceRecord[]): DeviceRecord[] {
  const latest = new Map<string, DeviceRecord>();
  for (const tool of tools) {
    const { lastSeenDate = 0 } = latest.get(tool.id) ?? {};
    if ((tool.lastSeenDate ?? 0) >= lastSeenDate) latest.set(tool.id, tool);
  }
  return [...latest.values()];
}

/** Keeps the member's tools, and what is on its way to the cloud, across restarts. */
export function persistModule(
  store: Store<ConnectivityRootState, ModuleAction>,
  storage: KeyValue,
  secrets: Secrets,
): Persistor {
  const sealer = createSealer(secrets);
  const knownTools = pickKnownTools();
  let isBack = false;

  const persistor = keepRecord<ConnectivityRootState, SavedSlices>(
    store,
    {
      key,
      restMs: 2000,
      isOutdated: isOld,
      pick({ connectivity }) {
        const { devices, iot, termsAndConditions, tracking, shared } = connectivity;
        return { devices: knownTools(devices), iot, termsAndConditions, tracking, shared };
      },
      async pack({ devices, ...others }) {
        const tokens = Object.fromEntries(devices.map(({ id, accessToken }) => [id, accessToken]));
        return {
          version,
          devices: devices.map(({ _status, ...tool }) => withoutToken(tool)),
          ...others,
          sealed: await sealer.seal(tokens),
        };
      },
      async unpack(stored) {
        const { devices, iot, termsAndConditions, tracking, shared } = isOld(stored)
          ? migrateToV2(stored)
          : stored;
        const tokens = stored["sealed"] ? await sealer.open(stored["sealed"]) : undefined;
        const sync = withFirstValues({ lastSyncDate: 0, historyDataToSync: {} }, iot);
        return {
          devices: Array.isArray(devices)
            ? oncePerTool(
                devices.filter(isRecord).flatMap((tool) => backFromRecord(tool, tokens ?? {})),
              )
            : [],
          iot: { ...sync, historyDataToSync: historyFromRecord(sync.historyDataToSync) },
          termsAndConditions: withFirstValues({}, termsAndConditions),
          tracking: Object.fromEntries(recordsIn(tracking)) as unknown as TrackingState,
          shared: withFirstValues({}, shared),
        };
      },
      restore(slices) {
        isBack = true;
        store.dispatch(moduleActions.rehydrated(slices));
      },
    },
    storage,
  );
  // The module starts only when it knows how the restore has ended.
  void persistor.restored.then(() => {
    if (!isBack) store.dispatch(moduleActions.rehydrated());
  });
  return persistor;
}

/** The region has a small record of its own. */
export const persistRegion = (
  store: Store<ConnectivityRootState, ModuleAction>,
  storage: KeyValue,
): Persistor =>
  keepRecord<ConnectivityRootState, { region: unknown }>(
    store,
    {
      key: `${key}.region`,
      pick: ({ region }) => ({ region }),
      pack: (saved) => saved,
      unpack: ({ region }) => ({ region }),
      restore({ region }) {
        if (typeof region === "string") store.dispatch(moduleActions.setRegion(region));
      },
    },
    storage,
  );
