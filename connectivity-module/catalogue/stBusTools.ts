import { bluetoothFamilies } from "./products";
import type { ToolCatalogue } from "./selection";
import { otherStBusFamilies } from "./tools/secondGeneration";

export const stBusToolCatalogue: ToolCatalogue = [...bluetoothFamilies, ...otherStBusFamilies];
