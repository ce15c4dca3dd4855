import type { Language } from "./en";

export const es: Language = {
  login: { login_welcome_2: "TAVIK POWER TOOLS" },
  registration: { login_welcome_2: "TAVIK POWER TOOLS", QR_DMC_tips2: "", QR_DMC_tips3: "" },
  myTools: { video: "Video" },
  userRegistration: { be_id: "", text2: "" },
  wallet: { amount: "₨ %{number}" },
  my_referral: { onEveryReferral: "" },
  withdraw: { symbol: "₨ " },
};
