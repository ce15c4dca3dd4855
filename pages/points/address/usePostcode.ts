import { useState } from "react";

import {
  type BrazilianAddress,
  shippingAddressApi,
} from "../../../foundation/api/shippingAddresses";
import { useReply } from "../../../foundation/api/useReply";

async function find(postcode: string): Promise<BrazilianAddress | null> {
  const { data } = await shippingAddressApi.getShippingAddressByCEP(postcode);
  return data.data ?? null;
}

type Result = "found" | "unknown" | "failed";

/** Looks up what lies at a postcode. `onResult` hears the newest one only. */
export function usePostcode(
  first: string,
  onResult: (result: Result, postcode: string, found: BrazilianAddress | null) => void,
) {
  const [wanted, setWanted] = useState(first);
  const [last, setLast] = useState<{ postcode: string; result: Result }>();
  const conclude = (result: Result, postcode: string, found: BrazilianAddress | null) => {
    setLast({ postcode, result });
    onResult(result, postcode, found);
  };
  const { isWaiting, askAgain } = useReply({
    about: wanted || undefined,
    ask: find,
    onReply: (found, postcode) => conclude(found ? "found" : "unknown", postcode, found),
    onFailure: () => conclude("failed", wanted, null),
  });

  const resultOf = (postcode: string) => (last?.postcode === postcode ? last.result : undefined);
  return {
    isWaiting,
    resultOf,
    /** Returns whether there is something to wait for. */
    lookUp: (postcode: string): boolean => {
      const result = resultOf(postcode);
      if (!postcode || result === "found" || result === "unknown") return false;
      if (postcode !== wanted) setWanted(postcode);
      else if (!isWaiting) askAgain();
      return true;
    },
  };
}
