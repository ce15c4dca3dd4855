import { memo } from "react";

import type { FeatureItem, ToolUIConfig } from "#/connectivity-module/catalogue/toolUIConfig";
import { ListSeparator } from "#/connectivity-module/ui/separators";

import { FlightModeCell } from "./flightModeCell";
import { HighAltitudeCell } from "./highAltitudeCell";
import { SettingCell } from "./settingCell";

interface ToolFeatureCellsProps {
  id: string;
  features: ToolUIConfig["detail"]["feature"];
}

/** All settings of a tool. Each row selects its own value from the store, so a change redraws only that row. */
export const ToolFeatureCells = memo(({ id, features }: ToolFeatureCellsProps) =>
  features.map((item, at) =>
    item.type === "separator" ? (
      <ListSeparator key={at} type={item.value} />
    ) : (
      <ToolFeatureCell key={at} id={id} item={item} />
    ),
  ),
);

function ToolFeatureCell({ id, item }: { id: string; item: FeatureItem }) {
  const { value: name, extraParams, needsOneOf } = item;
  if (name === "FeatureDisableBroadcasting") return <FlightModeCell id={id} />;
  if (name === "FeatureHighAltitudeMode") return <HighAltitudeCell id={id} />;
  return <SettingCell id={id} name={name} extraParams={extraParams} needsOneOf={needsOneOf} />;
}
