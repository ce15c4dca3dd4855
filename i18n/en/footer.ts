export const footer = {
  brand: "© Tavik Power Tools Ltd. 2020, all rights reserved",
};
