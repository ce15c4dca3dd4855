export const ambril = {
  normal: "Tradeloom Points",
  ambril: "AMBRIL Points",
  ambrilSubTitle: "Points for your Ambril tools",
  ambrilPoints: "Ambril pts",
  ambrilPoint: "Ambril pt",
  ambril_detail: "%{amount} AMBRIL Point(s)",
  ambrilAmount: "%{amount} Ambril Point(s)",
  ambrilAmountSingle: "%{amount} Ambril Point",
  date: "Date",
};
