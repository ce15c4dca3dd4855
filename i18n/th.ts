import type { Language } from "./en";

export const th: Language = {
  country: { TW: "TaiWan", HK: "HongKong" },
  registration: {
    QR_DMC_tips2: "",
    QR_DMC_tips3: "",
    baretool_placeholder: "x xxx xxx xxx",
    serialNumber_placeholder: "xxx vvv vvv",
  },
  myTools: { sn_prop: "SN:", sn: "SN: %{serialNum}", bt: "%{baretoolNum}" },
  survey: { willEarnCash2: "{{num}}{{unit}}" },
  toolsForYou: {
    popup: {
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
  hotDeals: { sku: "SKU: %{num}" },
  myReferral: { facebook: "Facebook" },
  pointDetail: { pts: "pts", pt: "pt" },
};
