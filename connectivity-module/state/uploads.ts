import { catchError, EMPTY, type Observable } from "rxjs";

import { Logger } from "../link/logger";
import type { UploadResult } from "./cloud";

// What waits in the store for the tools' cloud goes there by the same rules, whatever it is.

/** How often the cloud may refuse a record before it is given up. */
export const triesOfNew = 3;

/** Calls that may be under way at the same time. A phone holds few connections to one server. */
export const uploadsAtOnce = 4;

/** New records go together, those that were refused before alone, so that they spoil no others. */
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

/** A failed upload is made again at the next occasion. The member need not know. */
export const orNextTime = <Value>(upload$: Observable<Value>): Observable<Value> =>
  upload$.pipe(
    catchError((error: unknown) => {
      Logger.warn("An upload to the tools' cloud has failed.", error);
      return EMPTY;
    }),
  );
