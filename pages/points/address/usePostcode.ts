import { useState } from "react";

import { type BrazilianAddress, shippingAddressApi } from "#/foundation/api/shippingAddresses";
import { showFailure } from "#/foundation/api/showFailure";
import { useReply } from "#/foundation/api/useReply";

async function find(postcode: string): Promise<BrazilianAddress | null> {
  const { data } = await shippingAddressApi.getShippingAddressByCEP(postcode);
  return data.data ?? null;
}

type Result = "found" | "unknown";

/** Looks up a postcode. `onResult` is called for the newest one only. "failed" says nothing about the postcode. */
export function usePostcode(
  first: string,
  onResult: (result: Result | "failed", postcode: string, found: BrazilianAddress | null) => void,
) {
  const [wanted, setWanted] = useState(first);
  const [last, setLast] = useState<{ postcode: string; result: Result }>();
  const { isWaiting, askAgain } = useReply({
    about: wanted || undefined,
    ask: find,
    onReply: (found, postcode) => {
      const result = found ? "found" : "unknown";
      setLast({ postcode, result });
      onResult(result, postcode, found);
    },
    onFailure: (failure) => {
      showFailure(failure);
      onResult("failed", wanted, null);
    },
  });

  const resultOf = (postcode: string) => (last?.postcode === postcode ? last.result : undefined);
  return {
    isWaiting,
    resultOf,
    /** Returns whether there is something to wait for. */
    lookUp: (postcode: string): boolean => {
      if (!postcode || resultOf(postcode)) return false;
      if (postcode !== wanted) setWanted(postcode);
      else if (!isWaiting) askAgain();
      return true;
    },
  };
}
