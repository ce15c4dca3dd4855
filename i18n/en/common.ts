export const common = {
  confirm: "Confirm",
  yes: "Yes",
  cancel: "Cancel",
  tips: "Tips",
  hotline_content: "Please contact dealer or customer care",
  ok: "Ok",
  network_error: "Network Error",
  loading: "Loading",
  no_more: "No more",
  tryAgain: "Try again",
  period: ".",
  membershipCampaignTips:
    "The ultimate reward you may receive may be adjusted upward based on your TavikMembership Level.",
  hotline_number: "800 000 1234",
};
