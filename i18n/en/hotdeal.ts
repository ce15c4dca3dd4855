export const hotdeal = {
  title: "HOT DEALS",
  subTitle1: "Promotional offers for limited period",
  validFrom: "Valid from",
  to: "to",
};
