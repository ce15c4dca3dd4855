export const survey = {
  title: "Survey",
  tavikInvites: "Tavik invites you to do a survey",
  willEarnPoints1: "After submitting the survey successfully, you will have the chance to receive ",
  willEarnPoints2: "%{num} point(s) ",
  willEarnCash2: "%{num} %{unit} ",
  willEarnPoints3: "reward. Thank you for your active participation.",
  startSurvey: "Start Survey",
  exitTitle: "Are you sure to quit the survey?",
  yes: "Yes",
  no: "No",
};
