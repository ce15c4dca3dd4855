import { useState } from "react";

import { memberApi } from "../api/member";
import { useReply } from "../api/useReply";
import { removeCharFromString } from "../format/brazil";
import { withLatinDigits } from "../format/numbers";
import { traitsOf } from "../settings/countries";

/** India's tax numbers all have this many characters. */
const fullLength = 15;

/** A typed or pasted number in its usual form. Phones' keyboards write small letters, which no such number has. */
const asTaxNumber = (typed: string) => withLatinDigits(typed).trim().toUpperCase();

const asTyped = (typed: string) => typed;

/** How members of a country type the number of their company: props for the field. */
export function companyNumberInput(country: string) {
  const { findsCompanyByTaxNumber, hasCompanyNumbersOfDigits } = traitsOf(country);
  return hasCompanyNumbersOfDigits
    ? ({ keyboardType: "number-pad", maxLength: 15, clean: removeCharFromString } as const)
    : { clean: findsCompanyByTaxNumber ? asTaxNumber : asTyped };
}

/** The company that is registered under a tax number; the empty text for a wrong number. */
export async function companyOf(taxNumber: string): Promise<string> {
  return (await memberApi.getGst(taxNumber, "0")).data.data || "";
}

/** Looks up the company for the tax number in a form. Calls `onFound` with its name, or an empty text. */
export function useCompanyOfTaxNumber(number: string, onFound: (company: string) => void) {
  /** While a number is being typed it may be too short; afterwards it may not. */
  const [isTyping, setIsTyping] = useState(false);
  const { length } = number;
  const company = useReply({
    about: length === fullLength ? number : undefined,
    ask: companyOf,
    onReply: onFound,
    // Show a failure only to a member who wants to continue with the number.
    isSilent: true,
  });

  return {
    isWrong:
      company.reply === "" ||
      length > fullLength ||
      (length > 0 && length < fullLength && !isTyping),
    type: () => setIsTyping(true),
    leave: () => setIsTyping(false),
    /** For a press that needs the company: calls `goOn` with the name as soon as it is known. */
    whenKnown: (goOn: (company: string) => void) => {
      if (length === fullLength) company.whenKnown(goOn);
      else goOn("");
    },
    isPressed: company.isPressed,
  };
}
