import { supportedTool } from "#/connectivity-module/catalogue/selection";
import { stBusToolCatalogue } from "#/connectivity-module/catalogue/stBusTools";
import { featureFromCapability } from "#/connectivity-module/messages/featureFactory";
import type { ToolMessage } from "#/connectivity-module/messages/toolMessage";

import { presetSpeeds } from "./presetSpeeds";
import type { ToolPlan } from "./toolPlans";

/** Factory settings of this model that differ from others, as the catalogue defines them. */
export function firstValuesOf({ identity, slowestRpm }: ToolPlan): ToolMessage[] {
  const { bareToolNumber, eloPartNumber } = identity;
  const { capabilities } = supportedTool(stBusToolCatalogue, bareToolNumber ?? eloPartNumber ?? "");
  const named = capabilities.flatMap(({ name, writeable, ranges }) =>
    writeable && ranges ? [featureFromCapability(new Map(), name, ranges.default)] : [],
  );
  if (!slowestRpm) return named;
  const speeds = presetSpeeds(3, slowestRpm);
  return [...named, featureFromCapability(new Map(), "POWERTRAIN_SPEED_LEVELS_RPM", speeds)];
}
