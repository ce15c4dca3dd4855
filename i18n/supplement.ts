import type { TranslationTable } from "./table";

/** Keys that the table of server errors names without their section. */
export const movedKeys: Readonly<Record<string, string>> = {
  ERROR_CONSUMER_TYPE_NOT_EXITS: "errorCode.ERROR_CONSUMER_TYPE_NOT_EXITS",
  ERROR_PHONE_WRONG: "errorCode.ERROR_PHONE_WRONG",
  ERROR_EMAIL_WRONG: "errorCode.ERROR_EMAIL_WRONG",
};

/**
 * Texts under keys that no language's table holds: most stand for server errors, whose keys the back end's
 * vocabulary fixes. Looked up last, so that a table may still bring a text of its own.
 */
export const supplement: TranslationTable = {
  errorCode: {
    ERROR_OTP_WRONG: "This code is not correct. Please check it and try again.",
    USER_BLOCKED: "This account has been blocked. Please contact customer care.",
    CIAM_CAN_NOT_GET_TOKEN: "Login failed, please try again",
    CIAM_EMAIL_EXISTED_FOR_NEW_USER: "This email has already been registered",
    CIAM_PHONE_EXISTED_FOR_NEW_USER: "This mobile number has already been registered",
    CIAM_LOGIN_FAILED: "Login failed, please try again",
    CIAM_ILLEGAL_RETURN_DATA: "Login failed, please try again",
  },
  registration: {
    incorrect_sms_code: "This SMS code is not correct. Please check it and try again.",
    expired_sms_code: "This SMS code has expired. Please request a new one.",
    codePlaces: {
      title: "Preview Image",
      dataMatrix: "① —— DM Code",
      qr: "② —— QR Code",
    },
  },
  "phone-registered-by-others": "This mobile number has already been registered",
  "phone-number-invalid": "The mobile number format is invalid.",
  error: {
    "under-construction": "This page is not ready yet. Please come back later.",
    "wechat-auth-failed": "WeChat login failed, please try again",
  },
  "error-code-message": {
    "error-feedback-P20000": "This product cannot be registered. Please contact the hotline.",
    "error-feedback-P20001":
      "This product is not available in your country. Please contact the hotline.",
    "error-feedback-TB10001": "This toolbox code is not valid. Please check it and try again.",
    "error-feedback-TB10002": "This toolbox has already been registered.",
    "error-feedback-TB10003": "This toolbox is not available in your country.",
    "error-feedback-TB10004": "This toolbox cannot be registered. Please contact the hotline.",
  },
  my_referral: {
    share_title: "Tradeloom",
    share_message: "Join me on Tradeloom, the app for owners of Tavik tools.",
  },
  /** For visitors and members of countries that the app has no texts for. */
  notServed: {
    country: {
      title: "Sorry",
      reason:
        "The country/region you are located <country>%{country}</country> is not served by Tradeloom.",
      advice:
        "You might visit the <site>Tavik website</site> to get updated on Tavik products and marketing info.",
    },
    phone: {
      title: "SORRY!",
      reason:
        "Your registered mobile phone number belongs to a region that is not within the service country/region of the APP.",
      advice:
        "You can register an account using the mobile number of the country/region where the APP is available, or you might visit the <site>Tavik website</site> to get updated on Tavik products and marketing info.",
    },
    visit: "Go to Tavik website",
    back: "Back",
  },
  environment: {
    title: "You are in %{name} environment now!!!",
    close: "close",
  },
  firstProfile: {
    failed: "Server error, please try again later",
    refused: {
      IND001: "openId already exists",
      IND004: "Phone number is empty or exists",
      IND005: "Email has been exists",
    },
    /** Who holds the company's number already. */
    holder: "%{advice} %{name} at %{phone}",
  },
  permission: {
    android: {
      permission: {
        read_media_images: {
          title: "Photo Permission Usage Instructions",
          description:
            "Used to choose pictures from your photo library, such as your profile photo or an invoice",
        },
      },
    },
  },
};
