import { memo } from "react";
import { View } from "react-native";

import type { Separator } from "../catalogue/toolUIConfig";
import { margin } from "./looks";
import { TableCellDivider } from "./tableCellDivider";

const gaps = {
  "division-top": margin.xxsmall,
  section: margin.small,
  "section-header": margin.xxlarge,
  "section-footer": margin.xxlarge,
};

/** Between the rows and groups of a page of settings. */
export const FeatureSeparator = memo(({ type }: { type: Separator["value"] | "division-top" }) =>
  type === "table-cell" ? (
    <TableCellDivider space="left-side" />
  ) : (
    <View style={{ marginTop: gaps[type] }} />
  ),
);

/** The same without "division-top": groups in lists have no divisions. */
export const ListSeparator = (props: { type: Separator["value"] }) => (
  <FeatureSeparator {...props} />
);
