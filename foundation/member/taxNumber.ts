import { useState } from "react";

import { memberApi } from "../api/member";
import { useReply } from "../api/useReply";

/** India's tax numbers all have this many characters. */
const fullLength = 15;

/** The company that is registered under a tax number; nothing for a wrong one, or when it cannot be checked. */
export async function companyOf(taxNumber: string): Promise<string | undefined> {
  try {
    return (await memberApi.getGst(taxNumber, "0")).data.data || undefined;
  } catch {
    // The member can only look at the number again, as with a wrong one.
    return undefined;
  }
}

/**
 * Finds the company that is registered under a tax number. `onFound` gets its name, or the empty text as soon as the
 * name no longer belongs to the number.
 */
export function useCompanyOfTaxNumber(stored: string, onFound: (company: string) => void) {
  const [isWrong, setIsWrong] = useState(stored !== "" && stored.length !== fullLength);
  const [number, setNumber] = useState(stored);
  useReply({
    // An earlier number's company would go out with the new number.
    about: number.length === fullLength ? number : undefined,
    ask: companyOf,
    onReply: (company = "") => {
      onFound(company);
      setIsWrong(company === "");
    },
  });

  return {
    isWrong,
    check: (typed: string) => {
      if (typed === number) return;
      setNumber(typed);
      onFound("");
      setIsWrong(typed.length > fullLength);
    },
    /** A number that is being typed may be short; one that is done with may not. */
    leave: () => {
      const { length } = number;
      if (length !== 0 && length !== fullLength) setIsWrong(true);
    },
  };
}
