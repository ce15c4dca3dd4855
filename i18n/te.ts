import type { Language } from "./en";

export const te: Language = {
  registration: {
    QR_DMC_tips2: "",
    QR_DMC_tips3: "",
    baretool_placeholder: "x xxx xxx xxx",
    serialNumber_placeholder: "xxx vvv vvv",
  },
  giftAndRedeem: { submit_order: { select_info2: " " } },
  survey: { willEarnCash2: "{{num}}{{unit}}" },
  userRegistration: { be_id: "" },
  wallet: { amount: "రూ. %{number}" },
  withdraw: { symbol: "రూ" },
};
