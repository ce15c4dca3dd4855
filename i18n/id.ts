import type { Language } from "./en";

export const id: Language = {
  login: { login_welcome_2: "TAVIK POWER TOOLS" },
  registration: {
    login_welcome_2: "TAVIK POWER TOOLS",
    QR_DMC_tips2: "",
    QR_DMC_tips3: "",
    baretool: "Bare Tool",
    baretool_placeholder: "x xxx xxx xxx",
    serialNumber_placeholder: "xxx vvv vvv",
  },
  myTools: { sn: "SN: %{serialNum}", expired: "Expired" },
  survey: { title: "Survey", willEarnCash2: "{{num}}{{unit}}" },
  userRegistration: { be_id: "" },
  chinaWallet: { MP: "Wechat Mini-Program" },
  hotDeals: { sku: "SKU: %{num}" },
  setting: { admin: "Admin" },
};
