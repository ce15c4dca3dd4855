import { memo } from "react";

import type { FeatureItem, ToolUIConfig } from "#/connectivity-module/catalogue/toolUIConfig";
import { ListSeparator } from "#/connectivity-module/ui/separators";

import { FlightModeCell } from "./flightModeCell";
import { HighAltitudeCell } from "./highAltitudeCell";
import { SettingCell } from "./settingCell";

interface ToolFeatureCellsProps {
  /** Of the tool. */
  id: string;
  features: ToolUIConfig["detail"]["feature"];
}

/** All that can be set on a tool. Each row follows the tool by itself, so the page around them need not. */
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
