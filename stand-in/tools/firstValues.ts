import { supportedTool } from "../../connectivity-module/catalogue/selection";
import { stBusToolCatalogue } from "../../connectivity-module/catalogue/stBusTools";
import { featureFromCapability } from "../../connectivity-module/messages/featureFactory";
import type { ToolMessage } from "../../connectivity-module/messages/toolMessage";
import type { ToolIdentity } from "../../connectivity-module/vocabulary/toolIdentity";

/** What sets a new tool of this model apart from others: the values that the catalogue names for it. */
export function firstValuesOf({ bareToolNumber, eloPartNumber }: ToolIdentity): ToolMessage[] {
  const { capabilities } = supportedTool(stBusToolCatalogue, bareToolNumber ?? eloPartNumber ?? "");
  return capabilities.flatMap(({ name, writeable, ranges }) =>
    writeable && ranges ? [featureFromCapability(new Map(), name, ranges.default)] : [],
  );
}
