export const toolsForYou = {
  title: "TOOLS FOR YOU",
  popup: {
    title: "Tools For You!",
    content: "Tavik help you choose the right tools for the right application.",
    start: "Start",
  },
  application: {
    title: "Focus applications",
  },
  material: {
    title: "Main Material",
  },
  diameter: {
    title: "Diameter/Depth",
    tipsText:
      "Enter the appropriate diameter tailored to your specific task and material, such as drilling depth or sawing thickness.",
  },
  pleaseEnter: "Please enter",
  unlimited: "Any",
  mm: "mm",
  prev: "Previous",
  next: "Next",
  diameterPhrase: "Diameter",
  cuttingPhrase: "Cutting Capacity",
  chisellingPhrase: "Chiselling Depth",
  coreDrillingPhrase: "Core Drilling Diameter",
  drillingPhrase: "Driling Diameter",
  hitTools: {
    title: "Tools fit for you.",
    countDesc: "tool(s)",
    sortBy: "Sort by %{category}",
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
};
