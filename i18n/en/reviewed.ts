export const reviewed = {
  see: "See all reviews",
};
