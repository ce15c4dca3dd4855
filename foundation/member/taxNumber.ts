import { useEffect, useEffectEvent, useRef, useState } from "react";

import { memberApi } from "../api/member";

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
  const latest = useRef(stored);

  const ask = async (number: string) => {
    const company = await companyOf(number);
    // An earlier number's company would go out with the new number.
    if (latest.current !== number) return;
    onFound(company ?? "");
    setIsWrong(!company);
  };

  const askForStored = useEffectEvent(() => {
    if (stored.length === fullLength) void ask(stored);
  });
  useEffect(() => askForStored(), []);

  return {
    isWrong,
    check: (number: string) => {
      latest.current = number;
      onFound("");
      setIsWrong(number.length > fullLength);
      if (number.length === fullLength) void ask(number);
    },
    /** A number that is being typed may be short; one that is done with may not. */
    leave: () => {
      const { length } = latest.current;
      if (length !== 0 && length !== fullLength) setIsWrong(true);
    },
  };
}
