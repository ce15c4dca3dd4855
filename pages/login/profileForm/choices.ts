import type { ConsumerType } from "../../../foundation/api/member";
import type { Profile } from "./profile";
import { toDetail, type TradeChoice } from "../../../foundation/member/trades";

/** What a list of choices hands back; nothing when it is left without saving. */
export type ChoiceParams =
  | { pName: "consumerTypeId"; item?: ConsumerType }
  | { pName: "gender"; item?: { id: number } }
  | ({ pName: "tradeId" } & TradeChoice)
  | { pName?: undefined };

export function choiceIn(params: ChoiceParams | undefined): Partial<Profile> {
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
