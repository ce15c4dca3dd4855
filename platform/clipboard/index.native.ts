import { getStringAsync, setStringAsync } from "expo-clipboard";

import type { Clipboard } from "./contract";

export const clipboard: Clipboard = {
  readText: () => getStringAsync().catch(() => ""),
  async writeText(text) {
    await setStringAsync(text);
  },
};
