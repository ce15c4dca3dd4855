import type { TextParams } from "#/common/text/texts";

import { I18n, type TextKey } from "./I18n";

/** The text key for each error code. The back end sends only the codes that begin with "_" with that character. */
export const errorCodeDict: Readonly<Record<string, TextKey>> = {
  IND002: "errorCode.ERROR_CONSUMER_TYPE_NOT_EXITS",
  IND003: "errorCode.A10029",
  IND004: "errorCode.ERROR_PHONE_WRONG",
  IND005: "errorCode.ERROR_EMAIL_WRONG",
  IND008: "errorCode.ERROR_COMPANY_ID_EXISTED",
  C10004: "errorCode.A10029",
  C10012: "errorCode.A10029",
  P10002: "errorCode.REGISTRATION_PRODUCT_ALREADY_REGISTERED",
  P10014: "errorCode.REGISTRATION_PRODUCT_BY_MINE",
  _10001: "errorCode.TOO_FREQUENT",
  P10000: "errorCode.INVALID_CODE",
  P10016: "errorCode.INVALID_PRODUCT",
  C10002: "errorCode.CIAM0003",
  C10003: "errorCode.COM0023",
  _X0001: "home.index.coming_soon",
  _X0002: "errorCode.A10017",
  A10001: "errorCode.A10001",
  P10004: "errorCode.INCENTIVE_WARRANTY_OVERDUE",
  P20000: "errorCode.unExceptionError",
  P20001: "errorCode.unExceptionError",
  P20002: "errorCode.INACTIVE_PRODUCT",
  P10005: "errorCode.SCAN_ERROR",
  P700003: "errorCode.DD_ANTI_FAKE_CHECK_FAILED",
  TB10001: "errorCode.unExceptionError",
  TB10002: "errorCode.unExceptionError",
  TB10003: "errorCode.unExceptionError",
  TB10004: "errorCode.unExceptionError",
  CIAM0000: "errorCode.CIAM0000",
  CIAM0001: "errorCode.CIAM_CAN_NOT_PASS_PLAYLOAD",
  CIAM0002: "errorCode.CIAM0002",
  CIAM0003: "errorCode.CIAM0003",
  CIAM0004: "errorCode.CIAM0004",
  CIAM0005: "errorCode.CIAM0005",
  PCE0001: "errorCode.INVALID_INCENTIVE",
  PCE0002: "errorCode.CAMPAIGN_INSUFFICIENT",
  PCE0003: "errorCode.USER_INSUFFICIENT",
  PCE0004: "errorCode.USER_NO_RIGHT",
  PCE0005: "errorCode.PRODUCT_NO_RIGHT",
  PCE0006: "errorCode.FIX_WARRANTY_EMPTY",
  PCE0007: "errorCode.PRODUCT_WARRANTY_EMPTY",
  PCE0008: "errorCode.FIX_POINT_EMPTY",
  PCE0009: "errorCode.PRODUCT_POINT_EMPTY",
  PCE0010: "errorCode.FIX_CASH_EMPTY",
  PCE0011: "errorCode.PRODUCT_CASH_EMPTY",
  PCE0012: "errorCode.RANDOM_CASH_EMPTY",
  PCE0013: "errorCode.RANDOM_CASH_EXHAUSTED",
  COM0023: "errorCode.COM0023",
  SBI0017: "errorCode.SBI0017",
  C40015: "errorCode.CAMPAIGN_PARTICIPATE_FAILED",
  P20017: "fullService.P20017",
  P600100: "errorCode.SCAN_ERROR",
  P600101: "errorCode.P600101",
  P10030: "errorCode.SCAN_ERROR",
  P700005: "errorCode.SCAN_ERROR",
  P10029: "errorCode.SCAN_ERROR",
  COM00060: "errorCode.MINORITY",
};

/** The part of a refusal that contains the error code; every level may be missing. */
interface Refusal {
  status?: number | string;
  data?: { messageList?: readonly { content?: string }[] | null } | null;
}

/** The text key for an error code, or undefined if the code is unknown. */
export function getErrorMessage(code: string | undefined): TextKey | undefined {
  return code !== undefined && Object.hasOwn(errorCodeDict, code) ? errorCodeDict[code] : undefined;
}

export function getFirstErrorCode(reply: Refusal | null | undefined): string | undefined {
  return reply?.data?.messageList?.[0]?.content;
}

/** The message for an error code from the back end: never the hint that a text is missing. */
export const errorCodeText = (code: string, params?: TextParams): string =>
  I18n.find(`errorCode.${code}`, params) ?? I18n.t("errorCode.unExceptionError");

/** The message for a refusal that came with a success status, by the code in its payload. */
export function refusalText(code: string): string {
  const key = getErrorMessage(code);
  return key ? I18n.t(key) : errorCodeText(code);
}

/** The message for a failed call. Only the codes of known refusals mean something to a member. */
export function failureText({ response }: { response?: Refusal | null }): string {
  const explained = [409, 500].includes(Number(response?.status));
  return errorCodeText((explained && getFirstErrorCode(response)) || "unExceptionError");
}
