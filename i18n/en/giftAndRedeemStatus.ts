export const giftAndRedeemStatus = {
  10: "New Order",
  11: "In Process",
  13: "Delivered",
  14: "Delivery Failed",
  15: "Rejected",
  16: "Rejected",
  17: "Delivering",
  "": "Unknown",
  remark: "Delivery forecast:",
  more: "...more",
  less: "...less",
};
