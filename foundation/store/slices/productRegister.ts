import { type AppAction, fieldSlice } from "../fieldSlice";
import type { AppRootState, ProductRegisterState } from "../records";

const initial: ProductRegisterState = {
  scanType: "0",
  currentScanType: "0",
  OCRResult: {},
  registerProductInfo: {},
  registerProductSuccessInfo: {},
  kitRegisterProductSuccessInfo: [],
  isManualRegister: false,
  isMutiRegister: false,
  registerProductList: [],
  invoice: "",
  isSameRegister: false,
  showScan: true,
  activeList: [],
  fromUploadInvoiceBackToRegister: false,
  isEnableKitRegistration: true,
  ocrImage: "",
  flowId: "",
  isBattery: false,
  isCharger: false,
};

const fields = fieldSlice<ProductRegisterState>()(initial, {
  setScanType: { type: "SET_SCAN_TYPE", sets: "scanType" },
  setCurrentScanType: { type: "SET_CURRENT_SCAN_TYPE", sets: "currentScanType" },
  setCurrentScanCode: { type: "SET_CURRENT_SCAN_CODE", sets: "currentScanCode" },
  setOCRResult: { type: "SET_OCR_RESULT", sets: "OCRResult" },
  setRegisterProductInfo: { type: "SET_REGISTER_PRODUCTINFO", sets: "registerProductInfo" },
  setRegisterProductSuccessInfo: {
    type: "SET_REGISTER_PRODUCT_SUCCESSINFO",
    sets: "registerProductSuccessInfo",
  },
  setIsManualRegister: { type: "SET_IS_MANUAL_REGISTER", sets: "isManualRegister" },
  setIsMutiRegister: { type: "SET_IS_MUTI_REGISTER", sets: "isMutiRegister" },
  setRegisterProductList: { type: "SET_REGISTER_PRODUCT_LIST", sets: "registerProductList" },
  setInvoice: { type: "SET_INVOICE", sets: "invoice" },
  setIsSameRegister: { type: "SET_IS_SAME_REGISTER", sets: "isSameRegister" },
  setShowScan: { type: "SET_SHOW_SCAN", sets: "showScan" },
  setActiveList: { type: "SET_ACTIVE_LIST", sets: "activeList" },
  setRawScanCode: { type: "SET_RAW_SCAN_CODE", sets: "rawScanCode" },
  setFromUploadInvoiceBackToRegister: {
    type: "SET_FROM_UPLOAD_INVOICE_BACK_TO_REGISTER",
    sets: "fromUploadInvoiceBackToRegister",
  },
  setKitRegisterProductSuccessInfo: {
    type: "SET_KIT_REGISTER_PRODUCT_SUCCESSINFO",
    sets: "kitRegisterProductSuccessInfo",
  },
  setKitRegisterProductInfo: {
    type: "SET_KIT_REGISTER_PRODUCTINFO",
    sets: "kitRegisterProductInfo",
  },
  setIsEnableKitRegistration: {
    type: "SET_IS_ENABLE_KIT_REGISTRATION",
    sets: "isEnableKitRegistration",
  },
  setOcrImage: { type: "SET_OCR_IMAGE", sets: "ocrImage" },
  setFlowId: { type: "SET_FLOW_ID", sets: "flowId" },
  setIsBattery: { type: "SET_IS_BATTERY", sets: "isBattery" },
  setIsCharger: { type: "SET_IS_CHARGER", sets: "isCharger" },
});

export function productRegisterReducer(
  state: ProductRegisterState | undefined,
  action: AppAction,
): ProductRegisterState {
  if (action.type === "SET_REGISTER_INFO_CLEAR") return initial;
  return fields.reducer(state, action);
}

export const productRegisterActions = {
  ...fields.actions,
  /** Ends the registration under way. */
  setRegisterInfoClear: () => ({ type: "SET_REGISTER_INFO_CLEAR" }) as const,
};

export const selectRegisterProductInfo = (state: AppRootState) =>
  state.productRegister.registerProductInfo;
export const selectIsManualRegister = (state: AppRootState) =>
  state.productRegister.isManualRegister;
export const selectRegisterProductSuccessInfo = (state: AppRootState) =>
  state.productRegister.registerProductSuccessInfo;
export const selectKitRegisterProductSuccessInfo = (state: AppRootState) =>
  state.productRegister.kitRegisterProductSuccessInfo;
export const selectActiveList = (state: AppRootState) => state.productRegister.activeList;
