import { mergeMap } from "rxjs";

import { commonActions } from "../../common/common";
import { ofType } from "../../operators/ofType";
import type { Flow } from "../../rootState";
import { nfcActions } from "../nfc";

/** Opens a repaired tool once the member has chosen its model. */
export const openRepairedTool: Flow = (action$) =>
  action$.pipe(
    ofType("nfc/REPAIRED_DEVICE_RESOLVED"),
    mergeMap(({ tool }) => [
      nfcActions.nfcToolReadSuccessful(tool),
      commonActions.navigateToPage("toolDetailsPage", { id: tool.id }),
    ]),
  );
