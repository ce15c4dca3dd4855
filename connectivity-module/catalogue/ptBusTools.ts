import { ptBusFamilies } from "./products";
import { ptBusCapabilitySets } from "./ptBusCapabilities";
import { catalogueOf } from "./selection";

export const ptBusToolCatalogue = catalogueOf(ptBusFamilies, ptBusCapabilitySets);
