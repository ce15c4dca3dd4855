import type { Language } from "./en";

export const zh_hant: Language = {
  registration: {
    QR_DMC_tips2: "",
    QR_DMC_tips3: "",
    baretool_placeholder: "x xxx xxx xxx",
    serialNumber_placeholder: "xxx vvv vvv",
  },
  myTools: { bt: "BT: %{baretoolNum}" },
  survey: { willEarnCash2: "{{num}}{{unit}}" },
  hotDeals: { sku: "SKU: %{num}" },
  my_referral: { button_tips2: "" },
  myReferral: { facebook: "Facebook" },
};
