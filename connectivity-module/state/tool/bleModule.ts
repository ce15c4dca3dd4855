import { AdvertisedModuleVariant } from "../../sdk/discovery/manufacturerData";

const { CoMo11, CoMo2, Umbrin, Umbrin1_5 } = AdvertisedModuleVariant;

/** The kind of a tool's Bluetooth module by its model name. Not all modules that share a name advertise the same kind. */
export const toBleModuleVariant: ReadonlyMap<string, AdvertisedModuleVariant> = new Map([
  ["CNM 30-4", CoMo11],
  ["CNM 42", CoMo2],
  ["CNM 300-42", Umbrin],
  ["CNM 301-42", Umbrin1_5],
]);
