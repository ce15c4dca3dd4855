import { CODE_PRODUCT_TYPE } from "../settings/constants";
import type { AppAction } from "../store/fieldSlice";
import { mainStore } from "../store/mainStore";
import type {
  AppRootState,
  KitComponent,
  OCRResult,
  ParticipatedDetail,
  ProductRegisterState,
  RegisteredProduct,
  RegisteredProductEntry,
  RegisterProductInfo,
} from "../store/records";
import { fullServiceActions } from "../store/slices/fullService";
import { productRegisterActions as actions } from "../store/slices/productRegister";

/** A code that the camera read, on a tool or on its box. */
type ScannedCode = Pick<
  ProductRegisterState,
  "scanType" | "currentScanType" | "currentScanCode" | "rawScanCode"
>;

/** What the servers know of a tool. */
export interface CheckedTool {
  product: RegisterProductInfo;
  isBattery?: boolean;
  isCharger?: boolean;
}

interface RegisteredKit {
  /** As it was sent. The form may have been changed since. */
  tool: RegisterProductInfo;
  /** The components that were registered. */
  selected: readonly KitComponent[];
  /** Then they were registered without the tool. */
  isMainToolRegistered: boolean;
}

const held = () => mainStore.getState().productRegister;
const write = (...changes: AppAction[]) =>
  changes.forEach((change) => void mainStore.dispatch(change));

/**
 * The registration under way: one tool after the other, from the camera to the last result. Pages tell it what has
 * happened, and it alone changes `productRegister`, apart from the servers' switch for kits.
 */
export const run = {
  /** Nothing is under way any more. The next tool joins none of those before it. */
  over() {
    const { isEnableKitRegistration } = held();
    write(
      actions.setRegisterInfoClear(),
      actions.setIsEnableKitRegistration(isEnableKitRegistration),
    );
  },

  /** `photo`: of the tool with its code, as a data address. */
  scanned(code: ScannedCode, photo = "") {
    beginTool(photo);
    write(
      actions.setIsManualRegister(false),
      actions.setScanType(code.scanType),
      actions.setCurrentScanType(code.currentScanType),
      actions.setCurrentScanCode(code.currentScanCode),
      actions.setRawScanCode(code.rawScanCode),
    );
  },

  nameplateRead(numbers: OCRResult, photo = "") {
    beginTool(photo);
    write(
      actions.setIsManualRegister(false),
      actions.setScanType("TEXT_REC"),
      actions.setCurrentScanType(CODE_PRODUCT_TYPE.PRODUCT_CODE),
      actions.setOCRResult(numbers),
    );
  },

  /** The member types the tool's numbers into the form. */
  typed() {
    beginTool("");
    write(
      actions.setIsManualRegister(true),
      actions.setCurrentScanType(CODE_PRODUCT_TYPE.PRODUCT_CODE),
    );
  },

  /**
   * Somebody has logged in. A tool that was scanned or typed before goes on, on the page that this returns, and nothing
   * else: the purchase and the list may be another member's.
   */
  resumed(): "register" | "welcome" | undefined {
    const { isManualRegister, OCRResult, ocrImage, ...scan } = held();
    if (isManualRegister) {
      run.over();
      run.typed();
      return "register";
    }
    if (scan.currentScanType !== CODE_PRODUCT_TYPE.PRODUCT_CODE) return undefined;
    run.over();
    if (scan.scanType === "TEXT_REC") run.nameplateRead(OCRResult, ocrImage);
    else run.scanned(scan, ocrImage);
    return "welcome";
  },

  /** What is known of the product belongs to the number that was there before. */
  bareToolTyped(baretool: string) {
    const { registerProductInfo: tool } = held();
    if (baretool === tool.baretool) return;
    const { sn, manufacturingDate } = tool;
    write(
      actions.setRegisterProductInfo({ ...purchaseOf(tool), sn, manufacturingDate, baretool }),
      actions.setIsBattery(false),
      actions.setIsCharger(false),
    );
  },

  /** The servers know the tool. */
  checked({ product, isBattery = false, isCharger = false }: CheckedTool) {
    run.filledIn(product);
    write(actions.setIsBattery(isBattery), actions.setIsCharger(isCharger));
  },

  /** Merges into the record as it stands now: the member may have typed since a question was asked. */
  filledIn(fields: RegisterProductInfo) {
    write(actions.setRegisterProductInfo({ ...held().registerProductInfo, ...fields }));
  },

  /** In China the servers tie all calls of a registration together by a number. */
  numbered(flowId: string) {
    write(actions.setFlowId(flowId));
  },

  /** `records`: the tool's first, then those of its components. */
  registered(
    { tool, selected, isMainToolRegistered }: RegisteredKit,
    records: readonly RegisteredProduct[],
    rewards: ParticipatedDetail[],
  ) {
    const components = selected.map((component) => ({ ...component, ...purchaseOf(tool) }));
    const [first = tool, ...others] = isMainToolRegistered ? components : [tool, ...components];
    write(
      actions.setRegisterProductInfo(first),
      actions.setKitRegisterProductInfo(others),
      actions.setOcrImage(""),
    );
    listNewest(records, rewards, "");
  },

  /** The tools that were registered last have got their invoice. One without a new record keeps the one it has. */
  invoiced(
    invoice: string,
    records: readonly (RegisteredProduct | null)[],
    rewards: ParticipatedDetail[],
  ) {
    const { registerProductSuccessInfo, kitRegisterProductSuccessInfo } = held();
    const known = [registerProductSuccessInfo, ...kitRegisterProductSuccessInfo];
    write(actions.setInvoice(invoice));
    listNewest(
      records.map((record, at) => record ?? known[at] ?? {}),
      rewards,
      invoice,
    );
  },

  /** The invoice of the purchase could not be used for its next tool. */
  invoiceLost() {
    write(actions.setInvoice(""));
  },

  /** The form is back in front. All that it still does is to lead on to the invoice. */
  backFromInvoice() {
    write(actions.setFromUploadInvoiceBackToRegister(true));
  },

  /** An invoice is brought for a tool that was registered some time ago. */
  reopened(tool: RegisterProductInfo) {
    run.over();
    write(actions.setRegisterProductInfo(tool));
  },

  /**
   * One more tool follows a result. It takes over what that result knows, so that nothing of a tool that was given up
   * since then gets into the next one.
   */
  oneMore(
    { productRegister: last, fullService }: Pick<AppRootState, "productRegister" | "fullService">,
    { isSamePurchase }: { isSamePurchase: boolean },
  ) {
    write(
      actions.setRegisterProductInfo(last.registerProductInfo),
      fullServiceActions.setBundledFS(fullService.bundledFS),
      actions.setIsMutiRegister(true),
      actions.setIsSameRegister(isSamePurchase),
      actions.setInvoice(isSamePurchase ? last.invoice : ""),
      actions.setFlowId(""),
    );
  },
};

/** Of the tool before this one only the purchase stays, and only within one run. */
function beginTool(photo: string) {
  const { isMutiRegister, registerProductInfo: last } = held();
  write(
    actions.setRegisterProductInfo(isMutiRegister ? purchaseOf(last) : {}),
    actions.setIsBattery(false),
    actions.setIsCharger(false),
    actions.setFromUploadInvoiceBackToRegister(false),
    actions.setOcrImage(photo),
  );
}

const purchaseOf = ({
  purchaseDate,
  fromSeller,
  fromSellerId,
  fromSellerType,
}: RegisterProductInfo) => ({ purchaseDate, fromSeller, fromSellerId, fromSellerType });

/** Puts the tools that were registered last at the end of the run's list, with what is known of them now. */
function listNewest(
  records: readonly RegisteredProduct[],
  rewards: ParticipatedDetail[],
  invoice: string,
) {
  const { registerProductInfo, kitRegisterProductInfo = [], registerProductList } = held();
  const newest = [registerProductInfo, ...kitRegisterProductInfo].map((productInfo, at) => ({
    productInfo,
    registerProductSuccessInfo: records[at] ?? {},
    invoice,
  }));
  const earlier = registerProductList.filter(
    (known) => !newest.some((entry) => isSameTool(known, entry)),
  );
  const [first = {}, ...others] = records;
  write(
    actions.setRegisterProductSuccessInfo(first),
    actions.setKitRegisterProductSuccessInfo(others),
    actions.setActiveList(rewards),
    actions.setRegisterProductList([...earlier, ...newest]),
  );
}

function isSameTool(one: RegisteredProductEntry, other: RegisteredProductEntry): boolean {
  const [id, otherId] = [one.registerProductSuccessInfo.id, other.registerProductSuccessInfo.id];
  if (id !== undefined && otherId !== undefined) return id === otherId;
  const { baretool, sn } = other.productInfo;
  return one.productInfo.baretool === baretool && one.productInfo.sn === sn;
}
