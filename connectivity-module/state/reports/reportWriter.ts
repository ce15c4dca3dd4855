import { map, mergeMap, type Observable, toArray } from "rxjs";

import { Logger } from "../../link/logger";
import type { Environment } from "../environment";
import { onePerTick } from "../operators/timing";
import type { ReportedTool } from "./reportedTool";
import { toolReport } from "./toolReport";

type Tools = readonly ReportedTool[];

/**
 * Emits a function that writes the reports of these tools, or of some of them. Encrypting a `ptId` is slow on a phone,
 * so it is done only once for each tool.
 */
export const reportWriter = (
  tools: Tools,
  { encrypt, platform, scheduler }: Pick<Environment, "encrypt" | "platform" | "scheduler">,
): Observable<(shown: Tools) => object[]> =>
  onePerTick(new Set(tools.map(({ ptId }) => ptId)), scheduler).pipe(
    mergeMap((ptId) => encrypt(ptId).pipe(map((encrypted) => [ptId, encrypted] as const))),
    toArray(),
    map((pairs) => {
      const encrypted = new Map(pairs);
      const clientId = platform.uniqueId();
      const write = (tool: ReportedTool) => {
        const ptId = encrypted.get(tool.ptId);
        return ptId ? [toolReport(tool, ptId, clientId)] : [];
      };
      return (shown) =>
        shown.flatMap((tool) => {
          try {
            return write(tool);
          } catch (error) {
            // An earlier version of the app may have stored the tool in another form. The others are still reported.
            Logger.error("A tool cannot be reported.", error);
            return [];
          }
        });
    }),
  );
