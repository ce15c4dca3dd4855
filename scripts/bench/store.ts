import { legacy_createStore as createStore } from "redux";

import { persist, recordKey } from "#/foundation/store/persistence";
import { initialState, rootReducer } from "#/foundation/store/rootReducer";
import { loginActions } from "#/foundation/store/slices/login";
import { memoryStorage } from "#/platform/keyValue/memoryStorage";

import type { Figure } from "./figures";

/** Both measured without the phone's storage and key store, whose speed the app can't change. */
export async function measure(): Promise<Figure[]> {
  return [
    { name: "Restore of a 1 MB record", value: await median(restore), unit: "ms", goal: 16 },
    { name: "10,000 dispatches", value: await median(dispatches), unit: "ms", goal: 100 },
  ];
}

const { disk, storage } = memoryStorage();
const secrets = { seal: async (text: string) => text, open: async (sealed: string) => sealed };

async function restore(): Promise<void> {
  const row = {
    type: "COUNTRY",
    code: "IN",
    value: "IN",
    description: "India",
    country: "IN",
    atr3: "INR",
  };
  const countryListInfo = Array.from({ length: 11_500 }, () => row);
  const { login, global, common } = initialState;
  if (!disk.has(recordKey)) {
    const record = { login, global, common: { ...common, countryListInfo }, sealed: "{}" };
    disk.set(recordKey, JSON.stringify(record));
  }
  await persist(createStore(rootReducer), storage, secrets).restored;
}

async function dispatches(): Promise<void> {
  disk.clear();
  const store = createStore(rootReducer);
  await persist(store, storage, secrets).restored;
  for (let amount = 0; amount < 10_000; amount++) {
    store.dispatch(loginActions.setUnreadMessageAmount(amount));
  }
}

/** In milliseconds, after some rounds to warm up. */
async function median(work: () => Promise<void>): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < 12; round++) {
    const start = performance.now();
    await work();
    if (round >= 3) times.push(performance.now() - start);
  }
  return Number(times.sort((a, b) => a - b)[4]!.toFixed(2));
}
