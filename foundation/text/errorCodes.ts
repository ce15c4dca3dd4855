import type { TextParams } from "../../common/text/texts";
import { I18n, type TextKey } from "./I18n";

/** The text key of each error code of the back end. Only the codes that begin with "_" are sent with it. */
export const errorCodeDict: Readonly<Record<string, TextKey>> = {
  IND002: "errorCode.ERROR_CONSUMER_TYPE_NOT_EXITS",
  IND003: "errorCode.ERROR_OTP_WRONG",
  IND004: "errorCode.ERROR_PHONE_WRONG",
  IND005: "errorCode.ERROR_EMAIL_WRONG",
  IND008: "errorCode.ERROR_COMPANY_ID_EXISTED",
  C10004: "registration.incorrect_sms_code",
  C10012: "registration.expired_sms_code",
  P10002: "errorCode.REGISTRATION_PRODUCT_ALREADY_REGISTERED",
  P10014: "errorCode.REGISTRATION_PRODUCT_BY_MINE",
  _10001: "errorCode.TOO_FREQUENT",
  P10000: "errorCode.INVALID_CODE",
  P10016: "errorCode.INVALID_PRODUCT",
  C10002: "errorCode.phone-registered-by-others",
  C10003: "errorCode.phone-number-invalid",
  _X0001: "errorCode.under-construction",
  _X0002: "errorCode.wechat-auth-failed",
  A10001: "errorCode.USER_BLOCKED",
  P10004: "errorCode.INCENTIVE_WARRANTY_OVERDUE",
  P20000: "errorCode.error-feedback-P20000",
  P20001: "errorCode.error-feedback-P20001",
  P20002: "errorCode.INACTIVE_PRODUCT",
  P10005: "errorCode.SCAN_ERROR",
  P700003: "errorCode.DD_ANTI_FAKE_CHECK_FAILED",
  TB10001: "errorCode.error-feedback-TB10001",
  TB10002: "errorCode.error-feedback-TB10002",
  TB10003: "errorCode.error-feedback-TB10003",
  TB10004: "errorCode.error-feedback-TB10004",
  CIAM0000: "errorCode.CIAM_CAN_NOT_GET_TOKEN",
  CIAM0001: "errorCode.CIAM_CAN_NOT_PASS_PLAYLOAD",
  CIAM0002: "errorCode.CIAM_EMAIL_EXISTED_FOR_NEW_USER",
  CIAM0003: "errorCode.CIAM_PHONE_EXISTED_FOR_NEW_USER",
  CIAM0004: "errorCode.CIAM_LOGIN_FAILED",
  CIAM0005: "errorCode.CIAM_ILLEGAL_RETURN_DATA",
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

/** A refusal as far as its error code is concerned; every step may be absent. */
interface Refusal {
  status?: number | string;
  data?: { messageList?: readonly { content?: string }[] | null } | null;
}

/** The text key for a code, for the error page and for alerts; none when the code is unknown. */
export function getErrorMessage(code: string | undefined): TextKey | undefined {
  return code !== undefined && Object.hasOwn(errorCodeDict, code) ? errorCodeDict[code] : undefined;
}

export function getFirstErrorCode(reply: Refusal | null | undefined): string | undefined {
  return reply?.data?.messageList?.[0]?.content;
}

/** What to show for an error code as the back end sent it: nobody should read that a text is missing. */
export const errorCodeText = (code: string, params?: TextParams): string =>
  I18n.find(`errorCode.${code}`, params) ?? I18n.t("errorCode.unExceptionError");

/** What to show for a refusal that came with a success status, by the code in its payload. */
export function refusalText(code: string): string {
  const key = getErrorMessage(code);
  return key ? I18n.t(key) : errorCodeText(code);
}

/** What to show for a failed call. Only a refusal of a known kind has a code that says something to a member. */
export function failureText({ response }: { response?: Refusal | null }): string {
  const explained = [409, 500].includes(Number(response?.status));
  return errorCodeText((explained && getFirstErrorCode(response)) || "unExceptionError");
}
