import dayjs from "dayjs";

import type { RegisterProductItem } from "#/foundation/api/registration";
import type { ConsumerInfo, KitComponent, ProductRegisterState } from "#/foundation/store/records";

import { isByNumbers, isFromNameplate } from "./registrationKind";

/** What was sold in one pack with the tool. */
export interface Kit {
  components: readonly KitComponent[];
  /** Those that are registered with the tool. */
  selected: readonly KitComponent[];
  /** Then only the components are left to register. */
  isMainToolRegistered: boolean;
}

export const noKit: Kit = { components: [], selected: [], isMainToolRegistered: false };

/** The tool and the chosen components as the back end takes them, the tool first. */
export function registrationItems(
  form: ProductRegisterState,
  member: ConsumerInfo | null,
  kit: Kit,
  pictureUri: string | undefined,
): RegisterProductItem[] {
  const { registerProductInfo: tool, currentScanCode, isCharger } = form;
  const byNumbers = isByNumbers(form);
  const fromNameplate = isFromNameplate(form);
  const purchase = {
    // A day of purchase is the phone's own day.
    purchaseDate: tool.purchaseDate ? dayjs(tool.purchaseDate).toISOString() : null,
    fromSeller: tool.fromSeller,
    fromSellerId: tool.fromSellerId,
    fromSellerType: tool.fromSellerType,
    cellphone: member?.cellphone,
    ownerRealName: member?.name,
    country: member?.country ?? "",
    userType: "CONSUMER" as const,
    underKit: kit.components.length > 0,
    ...(fromNameplate && { fromOCR: true }),
  };

  const components = kit.selected.map((part) => ({
    ...purchase,
    ...(byNumbers ? { baretoolNum: part.baretool, serialNumber: part.sn } : { qrCode: part.dmc }),
    sku: part.sku,
    skuSerialNumber: part.skuSerialNumber,
    manufacturingDate: part.isCharger ? part.manufacturingDate : null,
    ...(fromNameplate && { ocrScreenShotUri: pictureUri }),
  }));
  if (kit.isMainToolRegistered) return components;

  const [first] = kit.selected;
  const mainTool = {
    ...purchase,
    ...(byNumbers
      ? { baretoolNum: tool.baretool, serialNumber: tool.sn }
      : { qrCode: currentScanCode }),
    sku: first?.sku ?? null,
    skuSerialNumber: first?.skuSerialNumber ?? null,
    manufacturingDate: isCharger ? tool.manufacturingDate : null,
    mainProduct: true,
    ocrScreenShotUri: pictureUri,
  };
  return [mainTool, ...components];
}
