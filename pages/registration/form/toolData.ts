import { pageNameObject } from "../../../foundation/analytics/pageNames";
import { onTrackView } from "../../../foundation/analytics/tealium";
import { productApi } from "../../../foundation/api/products";
import { type FullServiceOrder, queryBundleFsDate } from "../../../foundation/rewards/fullService";
import { appActions } from "../../../foundation/store/actions";
import { mainStore } from "../../../foundation/store/mainStore";
import type { RegisterProductInfo } from "../../../foundation/store/records";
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
export async function loadTool(gone: AbortSignal): Promise<Found | Refusal> {
  const { productRegister: form, login } = mainStore.getState();
  const { isManualRegister, isMutiRegister } = form;
  const { manualRegisterStep1, registerStep1 } = pageNameObject;
  onTrackView(isManualRegister ? manualRegisterStep1 : registerStep1);
  if (isManualRegister) setTool(isMutiRegister ? purchaseOf(heldTool()) : {});
  if (isManualRegister || !isMutiRegister) return found();

  const tool = await lookUpTool(form, login.consumerInfo?.country ?? "");
  if (tool.step === "refused") return tool;
  if (!gone.aborted) {
    setProductKind(tool);
    setTool({ ...tool.product, ...purchaseOf(heldTool()) });
  }
  return found();
}

function found(): Found {
  const { sn, manufacturingDate } = heldTool();
  return { step: "found", lacksSerialNumber: !sn, lacksManufacturingDate: !manufacturingDate };
}

/** What a typed bare-tool number stands for. An unknown one leaves the form as it is. */
export async function recogniseTool(baretool: string, outdated: AbortSignal): Promise<void> {
  setProductKind({});
  if (!baretool) return;
  const country = mainStore.getState().login.consumerInfo?.country ?? "";
  const [product] = (await productApi.getProductListByBaretool(baretool, country)).data.data ?? [];
  if (!product || outdated.aborted) return;
  setProductKind({ isBattery: product.battery, isCharger: product.charger });
  changeTool(productFromTypedNumber(product, baretool));
}

/** The tool's full-service order, whose purchase date counts instead of the member's. */
export async function loadFullService(
  baretool: string,
  sn: string,
  outdated: AbortSignal,
): Promise<FullServiceOrder | undefined> {
  const before = heldTool().purchaseDate;
  const order = await queryBundleFsDate(baretool, sn, outdated);
  if (!order || outdated.aborted) return undefined;
  const { purchaseDate } = order;
  const isPicked = heldTool().purchaseDate !== before;
  const isKept =
    purchaseDate === undefined || isPicked || mainStore.getState().productRegister.isSameRegister;
  if (purchaseDate || !isKept) changeTool({ purchaseDate });
  return order;
}
