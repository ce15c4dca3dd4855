export const point = {
  title: "My Points",
  redeem: "Redeem Points",
};
