import type { TableKind } from "./rules/rule";

/**
 * A sentence as its screen assembles it: "{key}" is a text, "{one|other}" the text for a count of 1 and that for the
 * rest, "#" the count. Everything else is literal, including spaces and line breaks. All other spaces come from the
 * texts themselves, except beside "~", where none belongs, and at "_", where the screen takes care of it.
 */
export type Sentence = string;

const warrantyTerms = "{registration.referWarrantyTipsPrefix} {registration.agree_terms_link}";
const batteryNumber = "{fullService.battery.snText}. {fullService.battery.noNeedInput}";

/** The trigger events that can continue a campaign's headline. */
const campaignEvents = [
  "CONSUMER_COMMENTARY",
  "CONSUMER_COMMENTARY_WORDS",
  "CONSUMER_COMMENTARY_WITH_PICTURE",
  "CONSUMER_REGISTER_PRODUCT",
  "CONSUMER_UPLOAD_INVOICE",
  "SELLER_REGISTER_PRODUCT_FOR_CONSUMER",
  "SELLER_UPLOAD_INVOICE_FOR_CONSUMER",
  "SUB_DEALER_SCAN",
  "CONSUMER_UPLOAD_INVOICE_AMBRIL",
  "SELLER_UPLOAD_INVOICE_AMBRIL",
];

const appSentences: readonly Sentence[] = [
  // login
  "{login.login_welcome_1}\n{login.login_welcome_2}",
  "{login.tcAndPp.tc1}_{login.tcAndPp.tc2}_{login.tcAndPp.tc3}_{login.tcAndPp.tc4}_{login.tcAndPp.tc5}",
  "{wxLoginComponents.text1}_{wxLoginComponents.text2}_{wxLoginComponents.text3}_{wxLoginComponents.text4}",
  "{socialLoginComponents.text1}_{wxLoginComponents.text2}_{wxLoginComponents.text3}_{wxLoginComponents.text4}",
  "{login.ipCountry.currently_text} {country.MY} {login.ipCountry.which_text}",
  "{errorCode.CIAM0003_BR_01}0800 000 0106{errorCode.CIAM0003_BR_02}www.tavik.example",
  "{binding.agreeInfo} {newTCAndPP.PP} {binding.readInfo} {newTCAndPP.TC}",
  "{binding.resend}~(50~{binding.second}~)",
  "{newTCAndPP.TCFront}{newTCAndPP.TC}{newTCAndPP.TCBehind}",
  "{newTCAndPP.PPFront}{newTCAndPP.PP}{newTCAndPP.PPBehind}",

  // registration
  "{registration.login_welcome_1}\n{registration.login_welcome_2}",
  "{registration.QR_DMC_tips}{registration.QR_DMC_tips2}{registration.QR_DMC_tips3}",
  "{registration.baretool}: 1 234 567 890",
  "{registration.serialNumber}: 012 345 678",
  "{registration.manufacturingDate}: 2027-03",
  "{registration.made_in}_{country.CN}",
  "{registration.seller_code}: MY1024",
  "{registration.phone}: +60 3 0000 0107",
  "{userRegistration.company_registration_number}: 000108-K",
  "{profile.address}: {profile.addressPlaceholder}",
  "{registration.agree_terms1}{registration.agree_terms_link}{registration.agree_terms2}",
  batteryNumber,
  "{registration.upload_title_tips}_{common.period}_{registration.upload_title_tips2}",
  "{registration.upload_title_tips}_{registration.active_tips}_{registration.upload_title_tips2}",
  "{uploadInvoice.skip_tips1}{uploadInvoice.skip}{uploadInvoice.skip_tips2}",
  warrantyTerms,
  "{registration.registerMoreTool}\n{registration.samePurchase}",
  "{registration.registerMoreTool}\n{registration.differentPurchase}",
  "# {registration.warranty_duration_unit}",
  "# {registration.active_point_result|registration.active_point_results}",
  "# {registration.active_membership_growth_point_result}",
  "# {registration.active_warranty_result|registration.active_warranty_results}",
  "{registration.for} GRAVLO 18V{registration.yourTools}",
  "{registration.active_membership_tips1}{registration.active_membership_tips2}{registration.active_membership_tips3}",
  "{registration.active_cash_tips_IN1}\n{registration.active_cash_tips_IN2}\n{registration.active_cash_tips_IN3}",

  // home
  "{survey.willEarnPoints1}{survey.willEarnPoints2}{survey.willEarnPoints3}",
  "{survey.willEarnPoints1}{survey.willEarnCash2}{survey.willEarnPoints3}",
  "{my_referral.button_tips1}\n{my_referral.button_tips2}",
  "{my_referral.invite_message}{my_referral.points}",
  "{my_referral.refer2_tips1}\n{my_referral.refer2_tips2}\n{my_referral.refer2_reward_tips}\n{my_referral.points}",
  "{my_referral.points}\n{my_referral.refer2_tips3}_{my_referral.refer2_reward_exclude_manual}",

  // coupons and points
  ...campaignEvents.map((event) => `{hotDeals.earn_more} {hotDeals.${event}}`),
  "{giftAndRedeem.submit_order.select_info1}{giftAndRedeem.submit_order.click_here}{giftAndRedeem.submit_order.select_info2}",
  "{giftAndRedeem.submit_order.total_points} {giftAndRedeem.point}",
  "{giftAndRedeem.redeemHistory.order_number}20270104",
  "- # {pointDetail.pt|pointDetail.pts}",
  "- # {ambril.ambrilPoint|ambril.ambrilPoints}",
  "{pointDetail.time}12.05.2027",
  "{pointDetail.seller_name} Lim Hardware",
  "{pointDetail.product}: GRAVLO 18V",
  "{pointDetail.gift}: Tavik T-Shirt",

  // wallet
  "{withdraw.balance} {wallet.amount}",
  "{withdraw.payment}{withdraw.payment_upi}",
  "{withdraw.payment}{withdraw.payment_paytm}",
  "{withdraw.status}{withdraw.successful}",
  "{userRegistration.user_name}: Amir",

  // tools
  "{fullService.announce2} {message.here}",
  "{registration.from_seller}: Lim Hardware",
  "{myTools.purchase_date}: 12.05.2027",
  "{myTools.manufacturingDate}: 03.2027",
  "{eRepair.manufacturingDate}03.2027",
  "{eRepair.requestId}: 4711",
  "{myTools.register_person}: Amir | 12.05.2027",
  "{myTools.sn_prop}012345678",
  "<{myTools.emailId}service@tavik.example>",
  "<{myTools.ccc}+60 3 0000 0107>",
  "# {myTools.reviews}",
  "# {toolsForYou.hitTools.countDesc}",
  "{productReview.fromTavik}:",
];

const moduleSentences: readonly Sentence[] = [
  "{landing.serialNumber} 012345678\n{landing.lastSeen} 12/05/2027 14:30",
  "{toolDetail.alerts.deleteTextLeft}# {toolDetail.alerts.deleteTextRight.one|toolDetail.alerts.deleteTextRight.other}",
  "{toolDetail.informationDetail.maintenanceInfoDetail.lastServiceRecorded} 12/05/2027",
  "{toolDetail.favoriteMode.epc.speedLevel.title}~({toolDetail.favoriteMode.epc.speedLevel.forwardMode})",
  "{toolDetail.favoriteMode.epc.speedLevel.title}~({toolDetail.favoriteMode.epc.speedLevel.reverseMode})",
  "5 {toolDetail.commonAfterGlow.durationUnit}{toolDetail.commonBrightness.line}{toolDetail.commonBrightness.adjustment.mid}",
  "5 {toolDetail.dustExtraction.durationUnit}",
  "15~{toolDetail.electronicAngleDetection.durationUnit}",
  "30 {toolDetail.restReminder.unit}",
  "30 {toolDetail.restReminder.cellUnit}",
  "30 {toolDetail.restReminder.selectUnit}",
  "10,000 {toolDetail.jawsCheckingReminder.rivets}",
  "{modal.appAuthorization.confirmationFor1stTime}{modal.appAuthorization.confirmation}",
  "{modal.appAuthorization.content1}\u00a0\u00a0\u00a010\u00a0\u00a0\u00a0{modal.appAuthorization.content2}",
  "{modal.hiddenInformation.uuid} 7F-01\n{modal.hiddenInformation.hardware} 1.2\n{modal.hiddenInformation.software} 3.4\n{modal.hiddenInformation.bootLoader} 1.0\n{modal.hiddenInformation.extendedMcuSoftware} 1.0\n{modal.hiddenInformation.module} 5.6\n{modal.hiddenInformation.sdk} 7.8\n{modal.hiddenInformation.mobile} 9A-02",
];

const verbLast = "{registration.agree_terms_link} {registration.referWarrantyTipsPrefix}";
/** Sentences that a language assembles differently: in two the verb comes last, and one has a full stop of its own. */
const otherwise: Readonly<Record<string, Readonly<Record<Sentence, Sentence>>>> = {
  hindi: { [warrantyTerms]: verbLast },
  te: { [warrantyTerms]: verbLast },
  zh: { [batteryNumber]: batteryNumber.replace("}. ", "}。 ") },
};

/** The sentences of the app or of the tools' module in a language. */
export const sentencesIn = (of: TableKind, code: string): readonly Sentence[] =>
  (of === "app" ? appSentences : moduleSentences).map(
    (sentence) => otherwise[code]?.[sentence] ?? sentence,
  );

export const keysOf = (sentence: Sentence): string[] =>
  [...sentence.matchAll(/\{([^}]+)\}/g)].flatMap(([, keys = ""]) => keys.split("|"));

/** Whether a text is one of several in a sentence. In some languages such a text may be empty. */
export const isPiece = (of: TableKind, code: string, key: string): boolean =>
  sentencesIn(of, code)
    .map(keysOf)
    .some((keys) => keys.length > 1 && keys.includes(key));
