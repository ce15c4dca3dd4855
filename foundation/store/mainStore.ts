import { legacy_createStore as createStore } from "redux";

import { keyValue } from "#/platform/keyValue";
import { secrets } from "#/platform/secrets";

import { persist } from "./persistence";
import { rootReducer } from "./rootReducer";

export const mainStore = createStore(rootReducer);

export const persistor = persist(mainStore, keyValue, secrets);
