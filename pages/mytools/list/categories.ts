import type { ConsumerTool } from "#/foundation/api/myTools";
import { I18n } from "#/foundation/text/I18n";
import type { TopTab } from "#/foundation/widgets/topTabs";

import { isInService } from "../repairs";

/** The prefix tells a segment from the two others, even if it is called "all". */
export type Category = "all" | "inService" | `segment ${string}`;

const segmentOf = ({ segmentName }: ConsumerTool): Category => `segment ${segmentName ?? ""}`;

export function categoriesOf(
  tools: readonly ConsumerTool[],
  showsRepairs: boolean,
): TopTab<Category>[] {
  const segments = new Map(
    tools.flatMap((tool) => (tool.segmentName ? [[segmentOf(tool), tool.segmentName]] : [])),
  );
  return [
    { name: "all", text: I18n.t("myTools.all") },
    ...(showsRepairs ? [{ name: "inService" as const, text: I18n.t("myTools.inService") }] : []),
    ...[...segments].map(([name, text]) => ({ name, text })),
  ];
}

/** The day of the first entry as the back end lists them, which is not always the newest. */
const serviceDay = ({ activeERepairStatusHistories }: ConsumerTool) =>
  activeERepairStatusHistories?.[0]?.StatusDate ?? 0;

export function toolsIn<Tool extends ConsumerTool>(
  category: Category,
  tools: readonly Tool[],
): readonly Tool[] {
  if (category === "all") return tools;
  if (category === "inService")
    return tools.filter(isInService).sort((a, b) => serviceDay(b) - serviceDay(a));
  return tools.filter((tool) => segmentOf(tool) === category);
}

/** Those whose model or segment has exactly this name, or that have it as their number. */
export const toolsNamed = <Tool extends ConsumerTool>(
  text: string,
  tools: readonly Tool[],
): readonly Tool[] =>
  tools.filter((tool) => [tool.segmentName, tool.name, tool.baretoolNum].includes(text));
