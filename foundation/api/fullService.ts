import { traitsOf } from "../settings/countries";
import { mainStore } from "../store/mainStore";
import { type Envelope, get, post, put, saving } from "./http";
import { path } from "./path";

/** A tool that was sold with full service. */
interface ActivationHistory {
  id: number | string;
  orderId: number | string;
  purchaseDate?: string | null;
}

export interface FullServiceTerms {
  id: number | string;
  /** HTML. */
  content?: string | null;
  isAccept?: boolean;
}

/** Terms that wait for the member's consent. */
export interface UnacknowledgedTerms {
  acceptanceIds: (number | string)[];
  /** HTML. */
  content: string;
}

type UserType = "CONSUMER";

export class FullServiceNotSold extends Error {
  override name = "FullServiceNotSold";
}

/** Makes no call in countries where full service is not sold. */
async function whereSold<Reply>(call: () => Promise<Reply>): Promise<Reply> {
  if (traitsOf(mainStore.getState().login.area).sellsFullService) return call();
  throw new FullServiceNotSold("Full service is not sold here.");
}

export const fullServiceApi = {
  queryBundleDate: (baretoolNum: string, serialNum: string) =>
    whereSold(() =>
      get<Envelope<ActivationHistory[] | null>>("/full-service/activation-histories", {
        params: { baretoolNum, serialNum },
      }),
    ),

  getAssetsFsTc: (bareToolNumber: string, serialNumber: string, userType: UserType) =>
    whereSold(() =>
      get<Envelope<{ content?: string | null } | null>>(
        path`/full-service/tc/agreements/${userType}/first-one`,
        { params: { bareToolNumber, serialNumber } },
      ),
    ),

  queryAssetsRegistrationFsTc: (userType: UserType, orderId: number | string) =>
    whereSold(() =>
      get<Envelope<FullServiceTerms | null>>(
        path`/full-service/tc/agreements/my/${userType}/${orderId}/best-one`,
      ),
    ),

  agreeAssetsRegistrationFsTc: (
    agreementId: number | string,
    orderId: number | string,
    activationHistoryId: number | string,
  ) =>
    whereSold(() =>
      post(
        path`/full-service/tc/agreements/my/${agreementId}/acknowledge`,
        { orderId, activationHistoryId },
        saving,
      ),
    ),

  getNotAcceptedFsTc: (userType: UserType) =>
    whereSold(() =>
      get<Envelope<UnacknowledgedTerms[] | null>>(
        path`/full-service/tc/acceptances/my/${userType}/un-acknowledged`,
      ),
    ),

  /** The ids are joined by commas. */
  homepageAccpteFsTC: (acceptanceIds: string) =>
    whereSold(() =>
      put(path`/full-service/tc/acceptances/my/${acceptanceIds}/acknowledge`, undefined, saving),
    ),
};
