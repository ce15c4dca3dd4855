import { productApi, type MasterProduct } from "../../../foundation/api/products";
import { registrationApi } from "../../../foundation/api/registration";
import type { ProductRegisterState } from "../../../foundation/store/records";
import { getErrorMessage } from "../../../foundation/text/errorCodes";
import type { TextKey } from "../../../foundation/text/I18n";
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

export interface BoxContents {
  technicalData: { dataName?: string; dataValue?: string }[];
  features: { imgUrl?: string }[];
  /** What lies in the package. */
  included: string[];
}

/** The details come as a JSON text of three lists, any of which may be left out. */
export function boxContents({ techinfo }: Pick<MasterProduct, "techinfo">): BoxContents {
  const lists = parsed(techinfo ?? "");
  const list = (at: number) => {
    const found: unknown = Array.isArray(lists) ? lists[at] : undefined;
    return Array.isArray(found) ? found.filter((entry) => entry !== null) : [];
  };
  return {
    technicalData: list(0) as BoxContents["technicalData"],
    features: list(1) as BoxContents["features"],
    included: list(2).map(String),
  };
}

function parsed(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    // A product without details is shown without them.
    return undefined;
  }
}
