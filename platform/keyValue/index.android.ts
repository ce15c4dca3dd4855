import AsyncStorage from "@react-native-async-storage/async-storage";

import type { KeyValue } from "./contract";

export const keyValue: KeyValue = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
};
