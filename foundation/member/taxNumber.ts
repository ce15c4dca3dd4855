import { useState } from "react";

import { memberApi } from "../api/member";
import { useReply } from "../api/useReply";

/** India's tax numbers all have this many characters. */
const fullLength = 15;

/** The company that is registered under a tax number; the empty text for a wrong number. */
export async function companyOf(taxNumber: string): Promise<string> {
  return (await memberApi.getGst(taxNumber, "0")).data.data || "";
}

/** Finds the company that is registered under the tax number of a form. `onFound` gets its name, or the empty text. */
export function useCompanyOfTaxNumber(number: string, onFound: (company: string) => void) {
  /** A number that is being typed may be short; one that is done with may not. */
  const [isTyping, setIsTyping] = useState(false);
  const { length } = number;
  const company = useReply({
    about: length === fullLength ? number : undefined,
    ask: companyOf,
    onReply: onFound,
    // Only who wants to go on with the number misses the answer.
    isSilent: true,
  });

  return {
    isWrong:
      company.reply === "" ||
      length > fullLength ||
      (length > 0 && length < fullLength && !isTyping),
    type: () => setIsTyping(true),
    leave: () => setIsTyping(false),
    /** For a press that goes on with the number: gets the name as soon as it is known. */
    whenKnown: (goOn: (company: string) => void) => {
      if (length === fullLength) company.whenKnown(goOn);
      else goOn("");
    },
    isPressed: company.isPressed,
  };
}
