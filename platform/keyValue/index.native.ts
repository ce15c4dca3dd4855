import AsyncStorage from "@react-native-async-storage/async-storage";

import type { KeyValue } from "./contract";

export const keyValue: KeyValue = {
  get: async (key) => (await AsyncStorage.getItem(key)) || null,
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
  keys: () => AsyncStorage.getAllKeys(),
  async getAll(keys) {
    const pairs = await AsyncStorage.multiGet(keys);
    return new Map(pairs.flatMap(([key, value]) => (value ? [[key, value]] : [])));
  },
  setAll: (values) => AsyncStorage.multiSet(Object.entries(values)),
};
