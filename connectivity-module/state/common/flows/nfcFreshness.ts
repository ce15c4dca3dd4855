import { from, map } from "rxjs";

import { dateComparator } from "#/connectivity-module/host/dates";

import { myNFCDevice } from "../../devices/selectors";
import { intervalRun } from "../../operators/timing";
import type { Flow } from "../../rootState";
import { deviceActions } from "../../tool/deviceActions";
import { whileOpen } from "./whileOpen";

const everyMs = 60_000;

/** Asks for a new tap on each NFC tool whose data is old: these tools send no updates by themselves. */
export const askForNewTaps: Flow = (action$, state$, { now }) =>
  whileOpen(action$, () =>
    intervalRun(() => {
      const old = myNFCDevice(state$.value).filter(
        ({ lastSeenDate }) => dateComparator(now(), lastSeenDate, 5, "minutes") >= 0,
      );
      return from(old).pipe(map((tool) => deviceActions.displayRefreshBubble(tool)()));
    }, everyMs),
  );
