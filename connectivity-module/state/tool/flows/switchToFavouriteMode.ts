import { catchError, defer, EMPTY, map, mergeMap, of } from "rxjs";

import { toolWith } from "#/connectivity-module/catalogue/products";
import { Logger } from "#/connectivity-module/link/logger";
import type { CapabilityName } from "#/connectivity-module/vocabulary/capabilities";

import { ofType } from "../../operators/ofType";
import type { ToolFlow } from "../../rootState";
import { outcomeActions } from "../requests";
import { ModeOfOperation } from "../settingNumbers";

const favouriteSettings: readonly CapabilityName[] = [
  "TOOL_FAVORITE_MODE_KICKBACK_SENSITIVITY",
  "POWERTRAIN_FAVORITE_MODE_MAX_SPEED",
  "POWERTRAIN_FAVORITE_MODE_RAMPUP_TIME",
];

/** Switches some hammers to favourite mode after a change of its settings, so that the member can try it at once. */
export const switchToFavouriteMode: ToolFlow = (action$, tool$, { sdkRx }) =>
  action$.pipe(
    ofType("device/DEVICE_CAPABILITIES_WRITE_SUCCESSFUL"),
    mergeMap(({ capabilities }) => {
      const { id, eloNumber, accessToken, activeModeOfOperation } = tool$.value;
      const isDue =
        toolWith(eloNumber)?.triesFavouriteMode &&
        activeModeOfOperation !== ModeOfOperation.FAVORITE &&
        favouriteSettings.some((name) => name in capabilities);
      if (!isDue || accessToken === undefined) return EMPTY;
      return defer(() => sdkRx.switchToFavoriteMode(id, accessToken)).pipe(
        map(outcomeActions.switchToFavoriteModeSuccess),
        catchError((error: unknown) => {
          Logger.warn("switchToFavoriteModeFailed", error);
          return of(outcomeActions.switchToFavoriteModeFailed());
        }),
      );
    }),
  );
