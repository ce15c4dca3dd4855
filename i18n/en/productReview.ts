export const productReview = {
  title: "Product Review",
  submit_review: "Submit review",
  submit_review_again: "Submit review again",
  placeholder1:
    "You've used the product for a while, share your experience/ideas with us to get points!",
  placeholder2:
    "Please share your experience with others to get more points! The more the words/ pictures/ videos, the more points you get.",
  rating_less_than_4: "If your rating is less than 5 stars, please fill out the review",
  submit_successfully: "Submitted Successfully",
  submitted: "Redemption completed",
  thanks: "Thank you for your review!",
  review_more: "Review more",
  check_my_review: "Check my review",
  back_to_home: "Go to Homepage >",
  show_all: "Show All",
  check: "Check all products",
  fromTavik: "From Tavik",
  like: "Like",
  like_failed: "Like failed.",
  operation_frequent: "Your operation is too frequent.",
};
