import type { BluetoothTools, NfcTools, NfcToolMemories, ToolMemories } from "../tools";
import { phoneSettings } from "./phoneSettings";

interface ToolsNearby {
  bluetooth: BluetoothTools;
  nfc: NfcTools;
}

/** What the tools remember while the app restarts. To them that only looks like a lost connection. */
interface Memories {
  bluetooth: ToolMemories;
  nfc: NfcToolMemories;
}

const key = "toolsNearby";
const memories = JSON.parse(localStorage.getItem(key) ?? "null") as Memories | null;

let loaded: ToolsNearby | undefined;
let loading: Promise<ToolsNearby> | undefined;

/** Undefined until the tools are first needed. */
export const loadedTools = (): ToolsNearby | undefined => loaded;

/** Loaded on demand: the tools use the app's own messages, which are large. */
export const loadTools = (): Promise<ToolsNearby> =>
  (loading ??= import("../tools").then(({ BluetoothTools: Bluetooth, NfcTools: Nfc }) => {
    const bluetooth = new Bluetooth(memories?.bluetooth);
    bluetooth.allow(!phoneSettings.isRefused("bluetooth"));
    bluetooth.radio(phoneSettings.isOn("bluetooth"));
    const nfc = new Nfc(bluetooth.wire, memories?.nfc);
    nfc.reader.switch(phoneSettings.isOn("nfc"));
    loaded = { bluetooth, nfc };
    return loaded;
  }));

addEventListener("pagehide", () => {
  if (!loaded) return;
  const { bluetooth, nfc } = loaded;
  const now: Memories = { bluetooth: bluetooth.memories(), nfc: nfc.memories() };
  localStorage.setItem(key, JSON.stringify(now));
});
if (memories) void loadTools();
