import { replyOf } from "#/foundation/api/http";
import { registrationApi, type ProductCheck } from "#/foundation/api/registration";
import type { ProductRegisterState, RegisterProductInfo } from "#/foundation/store/records";
import type { TextKey } from "#/foundation/text/I18n";

import { productFromCode, productFromNameplate } from "../codes/records";
import { errorKeyOf } from "../common/errorKey";

export type ToolLookup =
  | { step: "found"; product: RegisterProductInfo; isBattery: boolean; isCharger: boolean }
  /** `errorMessage`: the text key for the error page, where there is one. */
  | { step: "refused"; errorMessage?: TextKey };

type Scan = Pick<
  ProductRegisterState,
  "scanType" | "currentScanCode" | "rawScanCode" | "OCRResult"
>;

/** Whether a scanned tool can be registered, and what it is. */
export async function lookUpTool(scan: Scan, country: string): Promise<ToolLookup> {
  const { check, load } =
    scan.scanType === "TEXT_REC" ? byNumbers(scan, country) : byCode(scan, country);
  let checked: ProductCheck | null;
  try {
    checked = await check();
  } catch (failure) {
    return { step: "refused", errorMessage: errorKeyOf(failure) };
  }
  if (!checked) return { step: "refused" };
  if (checked.hasOwner) return { step: "refused", errorMessage: ownerKey(checked) };
  try {
    const product = await load();
    if (!product) return { step: "refused" };
    const { battery: isBattery = false, charger: isCharger = false } = checked;
    return { step: "found", product, isBattery, isCharger };
  } catch (failure) {
    // Of the refusals only "not found" has a code that says something about the tool.
    const { status = 404 } = replyOf(failure) ?? {};
    return { step: "refused", errorMessage: status === 404 ? errorKeyOf(failure) : undefined };
  }
}

/** Says whether a registered tool is the member's own. */
export const ownerKey = ({ isOwner }: ProductCheck): TextKey =>
  `errorCode.REGISTRATION_PRODUCT_${isOwner ? "BY_MINE" : "ALREADY_REGISTERED"}`;

function byCode(scan: Scan, country: string) {
  const { currentScanCode: code = "", rawScanCode: rawCode = "" } = scan;
  return {
    check: async () => (await registrationApi.validateHash({ code, rawCode, country })).data.data,
    load: async () => {
      const info = (await registrationApi.getProductInfo(code, country)).data.data;
      return info && productFromCode(info, scan);
    },
  };
}

function byNumbers({ OCRResult }: Scan, country: string) {
  const { bareToolNumber = "", serialNumber = "" } = OCRResult;
  const numbers = { bareToolNumber, serialNumber, country };
  return {
    check: async () => (await registrationApi.validBaretoolNumAndSerialNum(numbers)).data.data,
    load: async () => {
      const info = (await registrationApi.getProductInfoFromBaretool(numbers)).data.data;
      return info && productFromNameplate(info);
    },
  };
}
