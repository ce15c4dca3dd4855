import type { Language } from "./en";

export const pt: Language = {
  common: { period: "" },
  country: { CN: "China" },
  registration: { yourTools: "", legal_notice3: "" },
  giftAndRedeem: { new_address: { email: "Email" } },
  userRegistration: { be_id: "", text2: "" },
  ciam: { login: "Login" },
  hotDeals: { sku: "SKU: %{num}" },
  my_referral: { onEveryReferral: "" },
};
