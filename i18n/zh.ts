import { sampleCompany } from "../common/text/maker";
import type { Language } from "./en";

export const zh: Language = {
  profile: { postCode_placeholder: "46200" },
  registration: {
    baretool_placeholder: "x xxx xxx xxx",
    serialNumber_placeholder: "xxx vvv vvv",
    legal_notice3: "",
  },
  myTools: { bt: "BT: %{baretoolNum}" },
  userRegistration: { company_name_placehodler: sampleCompany },
  chinaWallet: {
    profitAmount: {
      CN: "￥%{amount}",
      MY: "￥%{amount}",
      SG: "￥%{amount}",
      TH: "￥%{amount}",
      VN: "￥%{amount}",
      IN: "￥%{amount}",
      TW: "￥%{amount}",
      HK: "￥%{amount}",
      ID: "￥%{amount}",
    },
  },
  hotDeals: { sku: "SKU: %{num}" },
  my_referral: { button_tips2: "" },
  myReferral: { facebook: "Facebook" },
};
