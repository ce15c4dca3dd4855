import type { Language } from "./en";

export const ms: Language = {
  errorCode: { DD_ANTI_FAKE_CHECK_FAILED: "Sorry, this product cannot be recognized by Tavik" },
  login: { login_welcome_2: "TAVIK POWER TOOLS" },
  registration: {
    login_welcome_2: "TAVIK POWER TOOLS",
    QR_DMC_tips2: "",
    QR_DMC_tips3: "",
    baretool_placeholder: "x xxx xxx xxx",
    serialNumber_placeholder: "xxx vvv vvv",
    active_membership_tips2: "Tradeloom mini program",
  },
  myTools: { sn: "SN: %{serialNum}", bt: "BT: %{baretoolNum}", emailId: "Email ID: " },
  survey: { willEarnCash2: "{{num}}{{unit}}" },
  toolsForYou: {
    popup: {
      title: "Tools For You!",
      content: "Tavik help you choose the right tools for the right application.",
      start: "Start",
    },
    application: { title: "Focus applications" },
    material: { title: "Main Material" },
    diameter: {
      title: "Diameter/Depth",
      tipsText:
        "Enter the appropriate diameter tailored to your specific task and material, such as drilling depth or sawing thickness.",
    },
    pleaseEnter: "Please enter",
    unlimited: "Any",
    mm: "mm",
    diameterPhrase: "Diameter",
    hitTools: {
      title: "Tools fit for you.",
      countDesc: "tool(s)",
      sortByDiameter: "Sort by diameter",
      diameter: "Diameter",
      details: "Details",
      video: "Video",
      pictures: "Pictures",
      review: "Product review",
      buyNow: "Buy now",
      getCoupon: "YOU`VE GOT A COUPON!",
      couponValidate: "(Validity: %{start} ~ %{end})",
    },
  },
  chinaWallet: { MP: "Wechat Mini-Program" },
  hotDeals: { sku: "SKU: %{num}", valid_period: "Valid Period: %{start} ~ %{end}" },
  myReferral: { message: "Send SMS" },
};
