import type { Language } from "./en";

export const vi: Language = {
  profile: { email: "Email" },
  registration: {
    QR_DMC_tips2: "",
    QR_DMC_tips3: "",
    baretool_placeholder: "x xxx xxx xxx",
    serialNumber_placeholder: "xxx vvv vvv",
  },
  giftAndRedeem: { new_address: { email: "Email" } },
  myTools: { video: "Video" },
  survey: { willEarnCash2: "{{num}}{{unit}}" },
  userRegistration: { email: "Email" },
  myReferral: { facebook: "Facebook" },
};
