export const reviewCenter = {
  title: "Review Center",
};
