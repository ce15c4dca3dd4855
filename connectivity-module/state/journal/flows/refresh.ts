import { catchError, map, mergeMap, of } from "rxjs";

import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { journalActions } from "../journal";
import { fetchHours } from "./fetchHours";
import { whileShown } from "./whileShown";

const {
  getToolActivitySuccess,
  getToolActivityFailed,
  getToolGeocodeLatestSuccess,
  getToolGeocodeLatestFailed,
} = journalActions;

export const fetchActivity: Flow = (action$, _state$, { api }) =>
  action$.pipe(
    ofType("journal/GET_TOOL_ACTIVITY"),
    mergeMap(({ ptid, uuid, id }) =>
      fetchHours(api, ptid, uuid).pipe(
        map((hours) => getToolActivitySuccess(ptid, hours)),
        catchError((error: unknown) => of(getToolActivityFailed(ptid, id, error))),
        whileShown(action$),
      ),
    ),
  );

export const fetchPlace: Flow = (action$, _state$, { api }) =>
  action$.pipe(
    ofType("journal/GET_TOOL_GEOCODE_LASTEST"),
    mergeMap(({ ptid, uuid }) =>
      api.getJournalGeocodeLatest(ptid, uuid).pipe(
        map((place) => getToolGeocodeLatestSuccess(ptid, place)),
        catchError((error: unknown) => of(getToolGeocodeLatestFailed(ptid, error))),
        whileShown(action$),
      ),
    ),
  );
