import { ptBusCapabilitySets } from "./ptBusCapabilities";
import { ptBusFamilies } from "./products";
import { catalogueOf } from "./selection";

export const ptBusToolCatalogue = catalogueOf(ptBusFamilies, ptBusCapabilitySets);
