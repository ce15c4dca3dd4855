import { toBase64 } from "../base64";
import type { Files } from "./contract";

// Files are rare, so the code that stores them loads with the first one.
async function drawer() {
  const { createStore, get, set, del } = await import("idb-keyval");
  const store = createStore("files", "files");
  return {
    get: (name: string) => get<Blob>(name, store),
    set: (name: string, content: Blob) => set(name, content, store),
    remove: (name: string) => del(name, store),
  };
}

let opened: ReturnType<typeof drawer> | undefined;
const open = () => (opened ??= drawer());

/** Each object URL keeps its file in memory, so create only one for each file. */
const addresses = new Map<string, string>();

function forgetAddress(name: string): void {
  const address = addresses.get(name);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(name);
}

export const files: Files = {
  async write(name, content) {
    await (
      await open()
    ).set(name, new Blob([typeof content === "string" ? content : new Uint8Array(content)]));
    forgetAddress(name);
  },
  readText: async (name) => (await (await open()).get(name))?.text() ?? null,
  async readBytes(name) {
    const blob = await (await open()).get(name);
    return blob ? new Uint8Array(await blob.arrayBuffer()) : null;
  },
  async remove(name) {
    await (await open()).remove(name);
    forgetAddress(name);
  },
  readBase64: async (uri) => toBase64(new Uint8Array(await (await fetch(uri)).arrayBuffer())),
  async uriOf(name) {
    const held = addresses.get(name);
    if (held) return held;
    const blob = await (await open()).get(name);
    if (!blob) return null;
    const address = URL.createObjectURL(blob);
    addresses.set(name, address);
    return address;
  },
};
