import { pageNameObject } from "#/foundation/analytics/pageNames";
import { onTrackView } from "#/foundation/analytics/tealium";
import { unlessRefused } from "#/foundation/api/http";
import { productApi } from "#/foundation/api/products";
import { type FullServiceOrder, queryBundleFsDate } from "#/foundation/rewards/fullService";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { RegisterProductInfo } from "#/foundation/store/records";

import { productFromTypedNumber, purchaseOf } from "../codes/records";
import { lookUpTool, type ToolLookup } from "../product/toolLookup";

type Refusal = Extract<ToolLookup, { step: "refused" }>;

/** The tool is in the form; what came without one of these can be filled in there. */
interface Found {
  step: "found";
  lacksSerialNumber: boolean;
  lacksManufacturingDate: boolean;
}

const { dispatch } = mainStore;
const heldTool = () => mainStore.getState().productRegister.registerProductInfo;
const setTool = (tool: RegisterProductInfo) => dispatch(appActions.setRegisterProductInfo(tool));

/** Merges into the record as it stands now: the member may have typed since a question was asked. */
export const changeTool = (change: Partial<RegisterProductInfo>) =>
  setTool({ ...heldTool(), ...change });

function setProductKind({ isBattery = false, isCharger = false }): void {
  dispatch(appActions.setIsBattery(isBattery));
  dispatch(appActions.setIsCharger(isCharger));
}

/**
 * Puts the tool to register into the form. A first tool has been checked already, a typed one is not known yet,
 * and a further one that was scanned is checked here.
 */
export async function loadTool(signal: AbortSignal): Promise<Found | Refusal> {
  const { productRegister: form, login } = mainStore.getState();
  const { isManualRegister, isMutiRegister } = form;
  const { manualRegisterStep1, registerStep1 } = pageNameObject;
  onTrackView(isManualRegister ? manualRegisterStep1 : registerStep1);
  if (isManualRegister) setTool(isMutiRegister ? purchaseOf(heldTool()) : {});
  if (isManualRegister || !isMutiRegister) return found();

  const tool = await lookUpTool(form, login.consumerInfo?.country ?? "");
  if (tool.step === "refused") return tool;
  if (!signal.aborted) {
    setProductKind(tool);
    setTool({ ...tool.product, ...purchaseOf(heldTool()) });
  }
  return found();
}

function found(): Found {
  const { sn, manufacturingDate } = heldTool();
  return { step: "found", lacksSerialNumber: !sn, lacksManufacturingDate: !manufacturingDate };
}

/** A typed bare-tool number. What the form shows of the product belongs to the number before it. */
export function typeBareTool(baretool: string): void {
  const { sn, manufacturingDate, ...tool } = heldTool();
  if (baretool !== tool.baretool) setTool({ ...purchaseOf(tool), sn, manufacturingDate, baretool });
}

/** Puts into the form what a typed bare-tool number stands for. Tells whether there is such a product. */
export async function recogniseTool(baretool: string, signal: AbortSignal): Promise<boolean> {
  setProductKind({});
  if (!baretool) return false;
  const country = mainStore.getState().login.consumerInfo?.country ?? "";
  const reply = await unlessRefused(productApi.getProductListByBaretool(baretool, country));
  const [product] = reply?.data.data ?? [];
  if (!product || signal.aborted) return false;
  setProductKind({ isBattery: product.battery, isCharger: product.charger });
  changeTool(productFromTypedNumber(product, baretool));
  return true;
}

/** The date that came with a tool's order is not that of the next tool. */
function forgetFullService(): void {
  const { fullService, productRegister } = mainStore.getState();
  if (!fullService.bundledFS) return;
  dispatch(appActions.setBundledFS(false));
  if (!productRegister.isSameRegister) changeTool({ purchaseDate: undefined });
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
  if (purchaseDate || !isKept) changeTool({ purchaseDate });
  return order;
}
