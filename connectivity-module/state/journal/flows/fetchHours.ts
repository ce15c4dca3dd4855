import { map, type Observable } from "rxjs";

import type { ApiClient } from "../../cloud";

/** The hours for which the cloud has records. An answer without a list is an error, and not an empty journal. */
export const fetchHours = (api: ApiClient, ptId: string, uuid: string): Observable<number[]> =>
  api.getJournalRecords(ptId, uuid).pipe(
    map((hours) => {
      if (!hours) throw new Error("The answer holds no hours.");
      return hours;
    }),
  );
