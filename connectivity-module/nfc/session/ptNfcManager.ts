import { nfcReader } from "../../../platform/nfc";
import type { Environment } from "../fields/environment";
import { DynamicTagFactory } from "../tags/dynamicTagFactory";
import { environments } from "./environments";
import { NfcManager } from "./nfcManager";
import { TagFactoryManager } from "./tagFactoryManager";
import { NFCEventEmitter } from "./tagSession";

interface NfcManagerOptions {
  env?: Environment;
  /** Whether programs that play a tool are taken for one; asked for each new tag. */
  supportEmulator?: () => boolean;
  reader?: typeof nfcReader;
}

/** Puts the library together over one reader. */
export function PTNfcManager({
  env = environments.prod,
  supportEmulator = () => false,
  reader = nfcReader,
}: NfcManagerOptions = {}): NfcManager {
  const factories = new TagFactoryManager();
  factories.register(new DynamicTagFactory(env, supportEmulator, reader));
  return new NfcManager(factories, new NFCEventEmitter(), reader);
}
