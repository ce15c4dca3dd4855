import { map, type Observable } from "rxjs";

import type { ApiClient } from "../../cloud";

/** The hours of which the cloud knows. An answer without a list doesn't say that there are none. */
export const fetchHours = (api: ApiClient, ptId: string, uuid: string): Observable<number[]> =>
  api.getJournalRecords(ptId, uuid).pipe(
    map((hours) => {
      if (!hours) throw new Error("The answer holds no hours.");
      return hours;
    }),
  );
