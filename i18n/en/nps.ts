export const nps = {
  title: "How do you like Tradeloom?",
  done: "Done!",
  thanks: "Thanks a lot for your time!",
  submitFailed: "Submit failed, please try again.",
};
