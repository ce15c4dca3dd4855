import { nfcReader } from "#/platform/nfc";

import type { Environment } from "../fields/environment";
import { PassiveTagFactory } from "../passive/passiveTagFactory";
import { DynamicTagFactory } from "../tags/dynamicTagFactory";
import { environments } from "./environments";
import { NfcManager } from "./nfcManager";
import { TagFactoryManager } from "./tagFactoryManager";
import { NFCEventEmitter } from "./tagSession";

interface NfcManagerOptions {
  /**
   * Which tags are accepted: "dynamic" ones, through which a tool can be read and set, "passive" ones, which only
   * identify the tool, or both.
   */
  tech?: "dynamic" | "passive" | "both";
  env?: Environment;
  /** Whether emulated tools are accepted. Called for each new tag. */
  supportEmulator?: () => boolean;
  reader?: typeof nfcReader;
}

/** Creates the NFC manager and its tag factories, all with the same reader. */
export function PTNfcManager({
  tech = "both",
  env = environments.prod,
  supportEmulator = () => false,
  reader = nfcReader,
}: NfcManagerOptions = {}): NfcManager {
  const factories = new TagFactoryManager();
  if (tech !== "passive") factories.register(new DynamicTagFactory(env, supportEmulator, reader));
  if (tech !== "dynamic") factories.register(new PassiveTagFactory(reader));
  return new NfcManager(factories, new NFCEventEmitter(), reader);
}
