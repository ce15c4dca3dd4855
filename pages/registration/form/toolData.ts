import { pageNameObject } from "#/foundation/analytics/pageNames";
import { onTrackView } from "#/foundation/analytics/tealium";
import { unlessRefused } from "#/foundation/api/http";
import { productApi } from "#/foundation/api/products";
import { type CheckedTool, run } from "#/foundation/registration/run";
import { type FullServiceOrder, queryBundleFsDate } from "#/foundation/rewards/fullService";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { RegisterProductInfo } from "#/foundation/store/records";

import { productFromTypedNumber } from "../codes/records";
import { lookUpTool, type ToolLookup } from "../product/toolLookup";

type Refusal = Extract<ToolLookup, { step: "refused" }>;

/** What comes without one of these can be filled in in the form. */
interface Found {
  step: "found";
  /** Absent when the form has the tool already. */
  checked?: CheckedTool;
  lacksSerialNumber: boolean;
  lacksManufacturingDate: boolean;
}

const heldTool = () => mainStore.getState().productRegister.registerProductInfo;

/** A first tool has been checked already, a typed one is not known yet, and a further one that was scanned is checked here. */
export async function loadTool(): Promise<Found | Refusal> {
  const { productRegister: form, login } = mainStore.getState();
  const { isManualRegister, isMutiRegister } = form;
  const { manualRegisterStep1, registerStep1 } = pageNameObject;
  onTrackView(isManualRegister ? manualRegisterStep1 : registerStep1);
  if (isManualRegister || !isMutiRegister) return found(heldTool());

  const tool = await lookUpTool(form, login.consumerInfo?.country ?? "");
  return tool.step === "refused" ? tool : { ...found(tool.product), checked: tool };
}

const found = ({ sn, manufacturingDate }: RegisterProductInfo): Found => ({
  step: "found",
  lacksSerialNumber: !sn,
  lacksManufacturingDate: !manufacturingDate,
});

/** Puts into the form what a typed bare-tool number stands for. */
export async function recogniseTool(baretool: string, signal: AbortSignal): Promise<void> {
  const country = mainStore.getState().login.consumerInfo?.country ?? "";
  const reply = await unlessRefused(productApi.getProductListByBaretool(baretool, country));
  const [product] = reply?.data.data ?? [];
  if (!product || signal.aborted) return;
  const { battery: isBattery, charger: isCharger } = product;
  run.checked({ product: productFromTypedNumber(product, baretool), isBattery, isCharger });
}

/** The date that came with a tool's order is not that of the next tool. */
function forgetFullService(): void {
  const { fullService, productRegister } = mainStore.getState();
  if (!fullService.bundledFS) return;
  mainStore.dispatch(appActions.setBundledFS(false));
  if (!productRegister.isSameRegister) run.filledIn({ purchaseDate: undefined });
}

/** The tool's full-service order, if it has one. Its purchase date counts instead of the member's. */
export async function loadFullService(
  baretool: string,
  sn: string,
  signal: AbortSignal,
): Promise<FullServiceOrder | null> {
  forgetFullService();
  if (!baretool) return null;
  const before = heldTool().purchaseDate;
  const order = await queryBundleFsDate(baretool, sn, signal);
  if (!order || signal.aborted) return null;
  const { purchaseDate } = order;
  const isPicked = heldTool().purchaseDate !== before;
  const isKept =
    purchaseDate === undefined || isPicked || mainStore.getState().productRegister.isSameRegister;
  if (purchaseDate || !isKept) run.filledIn({ purchaseDate });
  return order;
}
