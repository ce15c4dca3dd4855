import { toDetail } from "#/foundation/member/trades";
import type { RouteParams } from "#/foundation/navigation/routeParams";

import type { Profile } from "./profile";

/** What a list of choices has returned to the form; empty if it was left without saving. */
export function choiceIn(params: RouteParams["Register"]): Partial<Profile> {
  switch (params?.pName) {
    case "consumerTypeId":
      return params.item ? { userType: params.item } : {};
    case "gender":
      return params.item ? { gender: params.item.id } : {};
    case "tradeId":
      return { trade: toDetail(params) };
    case undefined:
      return {};
  }
}
