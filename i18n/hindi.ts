import { sampleCompany } from "../common/text/maker";
import type { Language } from "./en";

export const hindi: Language = {
  registration: {
    QR_DMC_tips2: "",
    QR_DMC_tips3: "",
    baretool_placeholder: "x xxx xxxxxx",
    serialNumber_placeholder: "xxx vvvvvv",
  },
  giftAndRedeem: { submit_order: { select_info2: " " } },
  survey: { willEarnCash2: "{{num}}{{unit}}" },
  userRegistration: { be_id: "", company_name_placehodler: sampleCompany },
  withdraw: { symbol: "रु" },
};
