import { AdvertisedModuleVariant } from "../../sdk/discovery/manufacturerData";

const { CoMo11, CoMo2, Umbrin, Umbrin1_5 } = AdvertisedModuleVariant;

/**
 * The variant that stands for each model name of a Bluetooth module. A module may advertise a different one, since some
 * variants share a name.
 */
export const toBleModuleVariant: ReadonlyMap<string, AdvertisedModuleVariant> = new Map([
  ["CNM 30-4", CoMo11],
  ["CNM 42", CoMo2],
  ["CNM 300-42", Umbrin],
  ["CNM 301-42", Umbrin1_5],
]);
