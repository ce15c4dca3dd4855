import type { Clipboard } from "./contract";

export const clipboard: Clipboard = {
  async readText() {
    try {
      return await navigator.clipboard.readText();
    } catch {
      return "";
    }
  },
  writeText: (text) => navigator.clipboard.writeText(text),
};
