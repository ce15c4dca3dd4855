import { productApi, type MasterProduct } from "#/foundation/api/products";
import { registrationApi } from "#/foundation/api/registration";
import { parseProductDetails, type ProductDetails } from "#/foundation/products/productDetails";
import type { ProductRegisterState } from "#/foundation/store/records";
import { getErrorMessage } from "#/foundation/text/errorCodes";
import type { TextKey } from "#/foundation/text/I18n";

import { parseProductBoxSerial, parseProductBoxSerialDMC } from "../codes/productCodes";
import { errorKeyOf } from "../common/errorKey";
import { findPhoneCountry, PhoneNotLocatedError } from "../common/phoneCountry";

type Scan = Pick<ProductRegisterState, "scanType" | "currentScanCode" | "rawScanCode">;

export type BoxCheck =
  | { step: "found"; product: MasterProduct }
  /** `errorMessage`: the text key for the error page, where there is one. */
  | { step: "refused"; errorMessage?: TextKey }
  /** Without a country nothing can be asked. */
  | { step: "notLocated"; textKey: PhoneNotLocatedError["textKey"] };

/** Asks whether a box is genuine, and what is in it. A visitor's country is the one in which the phone is. */
export async function checkBox(scan: Scan, memberCountry: string | undefined): Promise<BoxCheck> {
  const { currentScanCode: code = "", rawScanCode: rawCode = "" } = scan;
  try {
    const country = memberCountry || (await findPhoneCountry());
    await registrationApi.validateBoxHash({ code, country, rawCode });
    const { data: reply } = await productApi.getBoxProductInfo(code, country);
    if (Object.keys(reply).length === 0)
      return { step: "refused", errorMessage: getErrorMessage("P20002") };
    return reply.data ? { step: "found", product: reply.data } : { step: "refused" };
  } catch (failure) {
    if (failure instanceof PhoneNotLocatedError)
      return { step: "notLocated", textKey: failure.textKey };
    return { step: "refused", errorMessage: errorKeyOf(failure) };
  }
}

/** Absent for boxes of former times. */
export function serialNumberOf({ scanType, currentScanCode }: Scan): string | undefined {
  const parse = scanType === "DMC_CODE" ? parseProductBoxSerialDMC : parseProductBoxSerial;
  const code = parse(currentScanCode);
  return code ? code.serial : undefined;
}

/** A product without details, or with some that cannot be read, is shown without them. */
export function boxContents({ techinfo }: Pick<MasterProduct, "techinfo">): ProductDetails {
  try {
    return parseProductDetails(techinfo ?? "");
  } catch {
    return { technicalData: [], features: [], included: [] };
  }
}
