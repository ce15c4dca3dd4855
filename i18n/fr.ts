import { sampleCompany } from "../common/text/maker";
import type { Language } from "./en";

export const fr: Language = {
  home: { index: { coupon: "COUPON", message: "MESSAGES" } },
  registration: { QR_DMC_tips2: "", QR_DMC_tips3: "" },
  ambril: {
    normal: "Tradeloom Points",
    ambril: "AMBRIL Points",
    ambrilPoints: "Ambril pts",
    ambrilPoint: "Ambril pt",
    ambrilAmountSingle: "%{amount} Ambril Point",
  },
  giftAndRedeem: { outOfStock: "Out of stock" },
  survey: { willEarnCash2: "{{num}}{{unit}}" },
  toolsForYou: { hitTools: { video: "Video" } },
  userRegistration: { be_id: "", company_name_placehodler: sampleCompany },
  wallet: { amount: "₨ %{number}" },
  myReferral: { share_moment: "Moments" },
  withdraw: { symbol: "Rs" },
};
