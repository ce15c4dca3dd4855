import { catchError, EMPTY, type Observable } from "rxjs";

import { Logger } from "../link/logger";
import type { UploadResult } from "./cloud";

// The rules by which tool reports and tracked events are uploaded from their queues to the tools' cloud.

/** How often the cloud may refuse a record before it is given up. */
export const triesOfNew = 3;

/** Calls that may be under way at the same time. A phone holds few connections to one server. */
export const uploadsAtOnce = 4;

/** New records share one upload. Each refused one is sent again on its own, so that it can't make others fail. */
export function inBatches<Entry>(
  entries: readonly Entry[],
  triesLeft: (entry: Entry) => number,
): Entry[][] {
  const isNew = (entry: Entry) => triesLeft(entry) >= triesOfNew;
  const refused = entries.filter((entry) => !isNew(entry));
  const batches = [entries.filter(isNew), ...refused.map((entry) => [entry])];
  return batches.filter(({ length }) => length > 0);
}

export const isRefused = ({ messages }: UploadResult<unknown>): boolean =>
  Boolean(messages?.length);

/** Logs a failed upload without telling the member. The records stay in the queue for the next one. */
export const orNextTime = <Value>(upload$: Observable<Value>): Observable<Value> =>
  upload$.pipe(
    catchError((error: unknown) => {
      Logger.warn("An upload to the tools' cloud has failed.", error);
      return EMPTY;
    }),
  );
