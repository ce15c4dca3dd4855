import { nfcReader } from "#/platform/nfc";

import type { Environment } from "../fields/environment";
import { PassiveTagFactory } from "../passive/passiveTagFactory";
import { DynamicTagFactory } from "../tags/dynamicTagFactory";
import { environments } from "./environments";
import { NfcManager } from "./nfcManager";
import { TagFactoryManager } from "./tagFactoryManager";
import { NFCEventEmitter } from "./tagSession";

interface NfcManagerOptions {
  /** Which tags are taken: those of tools that can be set, those that only tell what tool they are on, or both. */
  tech?: "dynamic" | "passive" | "both";
  env?: Environment;
  /** Whether programs that play a tool are taken for one; asked for each new tag. */
  supportEmulator?: () => boolean;
  reader?: typeof nfcReader;
}

/** Puts the library together over one reader. */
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
