import type { Store } from "redux";

import {
  createSealer,
  isRecord,
  type Persistor,
  persistRecords,
  type Sealer,
  withDefaults,
} from "#/common/store/savedRecord";
import type { KeyValue } from "#/platform/keyValue/contract";
import type { Secrets } from "#/platform/secrets/contract";

import {
  getToolMasterDataByElo,
  getToolMasterDataByEloAndToolName,
} from "../../catalogue/toolMasterData";
import { type IotSyncState, snapshotOf } from "../iot/iot";
import { moduleActions, type SavedSlices } from "../module";
import type { ConnectivityRootState, ModuleAction } from "../rootState";
import type { DeviceRecord } from "../tool/record";
import type { TrackingState } from "../tracking/tracking";
import { isToolKey, pickKnownTools } from "./knownTools";
import { migrateToV2 } from "./migrateToV2";

type Stored = Readonly<Record<string, unknown>>;
/** Each tool has a record of its own, and so has each other slice. */
type Part = Partial<SavedSlices>;

/** Earlier versions saved everything under this key. Now its record only marks that the contents were moved. */
const formerKey = "connectivity";
const takenOver: Part = {};
const sliceKeys = {
  iot: "connectivity.iot",
  termsAndConditions: "connectivity.termsAndConditions",
  tracking: "connectivity.tracking",
  shared: "connectivity.shared",
};

const version = 3;
const isBefore = (wanted: number, stored: Stored): boolean =>
  !(Number(stored["version"]) >= wanted);

/** The entries that are records themselves. Anything else was not stored by the module, and is dropped. */
const recordsIn = (value: unknown): [name: string, entry: Stored][] =>
  isRecord(value)
    ? Object.entries(value).flatMap(([name, entry]) => (isRecord(entry) ? [[name, entry]] : []))
    : [];

const lists = ["toolAlerts", "serviceRecords", "failures"];
const texts = ["baretoolNumber", "serialNumber", "userToolName"];

/** Replaces fields of the wrong type in a saved tool. A single one could keep every page from opening. */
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

/** Earlier versions saved whole tools here. Those without a `ptId` can't be uploaded and would stay in the queue. */
const historyFromRecord = (saved: unknown): IotSyncState["historyDataToSync"] =>
  Object.fromEntries(
    recordsIn(saved)
      .filter(([, { ptId }]) => typeof ptId === "string" && ptId)
      .map(([key, snapshot]) => {
        const tool = checked(snapshot) as unknown as DeviceRecord;
        return [key, snapshotOf(tool, Number(snapshot["trySync"]) || undefined)];
      }),
  );

/** Earlier versions saved pictures as numbers, which mean nothing now. Such a tool gets the picture of its family. */
function picturesOf({ image }: Stored, eloNumber: string): Partial<DeviceRecord> {
  const models = getToolMasterDataByElo(eloNumber) ?? [];
  const model = models.find((each) => each.image === image) ?? models[0];
  return { image: model?.image, thumbImage: model?.thumbImage };
}

/** Restores a saved tool: out of range until a scan finds it, and with the catalogue's current data for its model. */
function backFromRecord(saved: Stored, tokens: Stored): DeviceRecord[] {
  const { id, ptId, eloNumber, toolName, lastSeenDate, updatedDate } = saved;
  // Without these fields the tool can't be identified.
  if (typeof id !== "string" || typeof eloNumber !== "string" || typeof toolName !== "string")
    return [];
  const tool = {
    ...checked(saved),
    ptId: ptId ?? "",
    // In earlier versions a repaired tool could get the name of its family, which no other model has.
    ...(getToolMasterDataByEloAndToolName(eloNumber, toolName) ?? picturesOf(saved, eloNumber)),
    ...(!saved["_comoId"] && { _comoId: id, id: ptId || id }),
    // Earlier versions saved the token with the tool.
    accessToken: tokens[id] ?? saved["accessToken"],
    // Without this date the tool would no longer count as the member's.
    lastSeenDate: Number(lastSeenDate) || Number(updatedDate) || Date.now(),
    connected: false,
    isConnectedToMobileClient: false,
    lastScannedDate: null,
    numberOfConnectionError: 0,
    _status: {},
  };
  return [tool as unknown as DeviceRecord];
}

/** Earlier versions made a new record when a tool's Bluetooth module was exchanged. Only the latest one is kept. */
function oncePerTool(tools: readonly DeviceRecord[]): DeviceRecord[] {
  const latest = new Map<string, DeviceRecord>();
  for (const tool of tools) {
    const { lastSeenDate = 0 } = latest.get(tool.id) ?? {};
    if ((tool.lastSeenDate ?? 0) >= lastSeenDate) latest.set(tool.id, tool);
  }
  return [...latest.values()];
}

async function pack({ devices, ...slices }: Part, sealer: Sealer): Promise<Stored> {
  if (!devices) return { version, ...slices };
  // The tokens give access to the tools, so they are encrypted.
  const tokens = devices.flatMap(({ id, accessToken }) => (accessToken ? [[id, accessToken]] : []));
  return {
    version,
    devices: devices.map(({ _status, accessToken: _secret, ...tool }) => tool),
    ...slices,
    ...(tokens.length > 0 && { sealed: await sealer.seal(Object.fromEntries(tokens)) }),
  };
}

async function unpack(stored: Stored, sealer: Sealer): Promise<Part> {
  const { devices, iot, termsAndConditions, tracking, shared } = isBefore(2, stored)
    ? migrateToV2(stored)
    : stored;
  const tokens = stored["sealed"] ? await sealer.open(stored["sealed"]) : undefined;
  const sync = withDefaults({ lastSyncDate: 0, historyDataToSync: {} }, iot);
  return {
    ...(Array.isArray(devices) && {
      devices: devices.filter(isRecord).flatMap((tool) => backFromRecord(tool, tokens ?? {})),
    }),
    ...(iot !== undefined && {
      iot: { ...sync, historyDataToSync: historyFromRecord(sync.historyDataToSync) },
    }),
    ...(termsAndConditions !== undefined && {
      termsAndConditions: withDefaults({}, termsAndConditions),
    }),
    ...(tracking !== undefined && {
      tracking: Object.fromEntries(recordsIn(tracking)) as unknown as TrackingState,
    }),
    ...(shared !== undefined && { shared: withDefaults({}, shared) }),
  };
}

/** Saves the member's tools and choices and the queues for the cloud, and restores them at the next start. */
export function persistModule(
  store: Store<ConnectivityRootState, ModuleAction>,
  storage: KeyValue,
  secrets: Secrets,
): Persistor {
  const sealer = createSealer(secrets);
  const knownTools = pickKnownTools();
  return persistRecords<ConnectivityRootState, Part>(
    store,
    {
      async keys() {
        const toolKeys = (await storage.keys()).filter(isToolKey);
        return [formerKey, ...Object.values(sliceKeys), ...toolKeys];
      },
      restMs: 2000,
      isOutdated: (stored) => isBefore(version, stored),
      pick: ({ connectivity }, isLeaving) => ({
        ...knownTools(connectivity.devices, isLeaving),
        [sliceKeys.iot]: { iot: connectivity.iot },
        [sliceKeys.termsAndConditions]: { termsAndConditions: connectivity.termsAndConditions },
        [sliceKeys.tracking]: { tracking: connectivity.tracking },
        [sliceKeys.shared]: { shared: connectivity.shared },
        // Written last: if a browser has no room for all records, the old one is still there with its contents.
        [formerKey]: takenOver,
      }),
      pack: (part) => pack(part, sealer),
      unpack: (stored) => unpack(stored, sealer),
      restore(parts) {
        const devices = oncePerTool(parts.flatMap((part) => part.devices ?? []));
        store.dispatch(moduleActions.rehydrated(Object.assign({}, ...parts, { devices })));
      },
      // A tool whose record could not be read is in the store only if it was connected or tapped again since.
      mayReplace: ({ devices }, isBroken) => isBroken || devices !== undefined,
    },
    storage,
  );
}

/** The region has a small record of its own. */
export const persistRegion = (
  store: Store<ConnectivityRootState, ModuleAction>,
  storage: KeyValue,
): Persistor =>
  persistRecords<ConnectivityRootState, { region: unknown }>(
    store,
    {
      keys: async () => ["connectivity.region"],
      pick: ({ region }) => ({ "connectivity.region": { region } }),
      pack: (saved) => saved,
      unpack: ({ region }) => ({ region }),
      restore([saved]) {
        if (typeof saved?.region === "string")
          store.dispatch(moduleActions.setRegion(saved.region));
      },
      mayReplace: () => true,
    },
    storage,
  );
