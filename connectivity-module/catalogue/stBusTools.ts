import { stBusFamilies } from "./products";
import { catalogueOf } from "./selection";
import { stBusCapabilitySets } from "./stBusCapabilitySets";

export const stBusToolCatalogue = catalogueOf(stBusFamilies, stBusCapabilitySets);
