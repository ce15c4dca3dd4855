import { ownFiles } from "#/platform/ownFiles";

import { groupByAttributesValue } from "./campaigns/hotDeals";
import { compareAppVersion, getAppVersion } from "./device/appVersion";
import { getDevice, getDeviceInfo } from "./device/device";
import { getAndroidPermission } from "./device/permission";
import { getCompressImage } from "./device/pictures";
import { preventDoubleClick } from "./feedback/clickGuard";
import { dynamicToastInfo } from "./feedback/toast";
import * as brazil from "./format/brazil";
import { replaceEmoji } from "./format/emoji";
import { getPlantNameMapping, translate } from "./format/languages";
import { dateTurn, getMonthBeginEnd } from "./format/months";
import { moneyFormat, toDecimal2, usNumberFormat, usNumberHabletoFix } from "./format/numbers";
import { loadDisabledFeatureList, wrapForCheckingAvailablity } from "./member/features";
import * as gifts from "./member/gifts";
import { characterNumberLimit, checkEmailFormat } from "./member/inputLimits";
import { checkProfile, getLocalUserType } from "./member/profile";
import { getTriggerEvent, getWarrantyType, getWarrantyTypeSingle } from "./member/rewardTexts";
import { formatServiceMessage } from "./member/serviceMessage";
import * as warranties from "./member/warranties";
import { failureText } from "./text/errorCodes";

/** All shared helpers by name, for screens that need many. Otherwise import the helper's own file, which loads less. */
export const appUtils = {
  dynamicToastInfo,
  preventDoubleClick,
  loadDisabledFeatureList,
  wrapForCheckingAvailablity,
  getAndroidPermission,
  getAppVersion,
  compareAppVersion,
  getDevice,
  getDeviceInfo,
  getImageRatio: (picture: number | string) => ownFiles.sizeOf(picture),
  getCompressImage,
  translate,
  getPlantNameMapping,
  getErrorMessage: failureText,

  moneyFormat,
  usNumberFormat,
  usNumberHabletoFix,
  toDecimal2,
  dateTurn,
  getMonthBeginEnd,
  replaceEmoji,
  removeCharFromString: brazil.removeCharFromString,
  addCpfStyle: brazil.addCpfStyle,
  standardizePostCode: brazil.standardizePostCode,
  standardizeMobile: brazil.standardizeMobile,
  rollbackStandardizeMobile: brazil.rollbackStandardizeMobile,
  brShippingAddressTrans: brazil.brShippingAddressTrans,

  checkProfile,
  getLocalUserType,
  characterNumberLimit,
  checkEmailFormat,
  formatServiceMessage,

  transferWarranties: warranties.transferWarranties,
  combineExtendExpireDateAndRewardWarrantyDate:
    warranties.combineExtendExpireDateAndRewardWarrantyDate,
  bundledFS: warranties.bundledFS,
  checkSerialNumber: warranties.checkSerialNumber,
  getTriggerEvent,
  getWarrantyType,
  getWarrantyTypeSingle,
  groupByAttributesValue,
  isGiftNotInValidTime: gifts.isGiftNotInValidTime,
  renderPointAndAmbrilPoint: gifts.renderPointAndAmbrilPoint,
  getGiftPoints: gifts.getGiftPoints,
  getMembershipDayDiscountHtml: gifts.getMembershipDayDiscountHtml,
  getRedeemValidityHtml: gifts.getRedeemValidityHtml,
  getRedeemStockHtml: gifts.getRedeemStockHtml,
};
