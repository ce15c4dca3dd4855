import { gattCapabilitySets } from "./gattCapabilities";
import { floodlightFamilies } from "./products";
import { catalogueOf } from "./selection";

export const gattToolCatalogue = catalogueOf(floodlightFamilies, gattCapabilitySets);
