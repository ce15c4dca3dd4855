import type { MasterProduct } from "#/foundation/api/products";
import type { KitProduct, RegistrableProduct } from "#/foundation/api/registration";
import type {
  KitComponent,
  ProductRegisterState,
  RegisterProductInfo,
} from "#/foundation/store/records";

import { parseProductSerial, parseProductSerialDMC } from "./productCodes";

/** The tool's numbers in the code that was scanned last. */
export const scannedTool = ({
  scanType,
  currentScanCode,
}: Pick<ProductRegisterState, "scanType" | "currentScanCode">) =>
  (scanType === "DMC_CODE" ? parseProductSerialDMC : parseProductSerial)(currentScanCode) ||
  undefined;

const productOf = (info: RegistrableProduct): RegisterProductInfo => ({
  segment3: info.segmentThreeCn,
  model: info.name,
  image: info.productImage,
  bu: info.bu,
  sn: info.serialNum,
  isHeavyDuty: info.isHeavyDuty === 1,
  manufacturingDate: info.manufacturingDate,
});

export const productFromCode = (
  info: RegistrableProduct,
  scan: Pick<ProductRegisterState, "scanType" | "currentScanCode">,
): RegisterProductInfo => ({
  ...productOf(info),
  baretool: scannedTool(scan)?.baretool,
  plantName: info.plantName,
  countryOfOrigin: info.countryOfOrigin,
});

/** Without an origin: a nameplate is read for its numbers only. */
export const productFromNameplate = (info: RegistrableProduct): RegisterProductInfo => ({
  ...productOf(info),
  baretool: info.baretoolNum,
  countryOfOrigin: "",
});

/** What a typed bare-tool number says about the product. The serial number stays with whoever types it. */
export const productFromTypedNumber = (product: MasterProduct, baretool: string) => ({
  segment3: product.segment?.name,
  model: product.productName,
  image: product.img_url,
  bu: product.bu,
  isHeavyDuty: product.isHeavyDuty === 1,
  baretool,
});

export const kitComponent = (product: KitProduct): KitComponent => ({
  ...product,
  isHeavyDuty: product.isHeavyDuty === 1,
  baretool: product.baretoolNum,
  sn: product.serialNum?.toUpperCase(),
  image: product.productImage,
  segment3: product.segmentThreeCn,
  model: product.name,
});
