import scanHelpOCR from "#/assets/images/scanHelpOCR.png";
import scanHelpQRCode from "#/assets/images/scanHelpQRCode.png";

/** What a visit of the scan screen looks for. A search for nameplates still takes codes. */
export type Search = keyof typeof searches;

/** The texts of each search, and how long it may find nothing before the member is offered help. */
export const searches = {
  code: {
    patienceMs: 10_000,
    hint: "tavikCamera.hintext",
    stuck: "registration.unableScanCode",
    wayOut: "registration.tryOCR",
    helpLink: "registration.codeHelpTips",
    help: {
      picture: scanHelpQRCode,
      title: "scanHelp.scanCodeHelpBold",
      text: "scanHelp.scanCodeHelpLight",
    },
  },
  nameplate: {
    patienceMs: 15_000,
    hint: "registration.scanNamePlate",
    stuck: "registration.unableOcrScan",
    wayOut: "registration.tryManual",
    helpLink: "registration.ocrHelpTips",
    help: {
      picture: scanHelpOCR,
      title: "scanHelp.scanOCRHelpBold",
      text: "scanHelp.scanOCRHelpLight",
    },
  },
} as const;
