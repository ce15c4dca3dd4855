export const myReview = {
  title: "My Review",
  again: "Review again",
};
