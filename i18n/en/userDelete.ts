export const userDelete = {
  deleteTitle: "Delete account",
  description:
    "It will take up to %{days} business days to entirely delete your account. After the deletion, you would not be able to access Tradeloom with the deleted account and all the corresponding records and reward would also be cleared, including registered tools/warranty records/points/ambril points/coupon/cash reward.",
  descriptionCn:
    "We will delete your account within %{days} business days. You will not be able to use this account to log in to the TRLO system again during and after the deletion process.",
  contactAt: "If you have any questions, please contact us first.",
  contactAtCn:
    "1. Your Tradeloom data will be deleted: registered tools, warranty information, points you have not used, exclusive points, coupons, cash prizes, gifts not yet delivered, and your part in campaigns. Please finish your campaigns first.\n2. Your Quillon ID data will be deleted: you will no longer have access to the websites, shops, apps and services of partners where you log in with Quillon ID. We will tell these partners of the deletion.",
  backToSetting: "Back to Settings",
  deleteAccountQuestionTitle:
    "We are sorry to see you go. Would you please share your thoughts so that we can improve our product to provide better user experience?",
  reason1: "I registered the wrong account",
  reason2: "I’m not getting any value from Tradeloom",
  reason3: "Other",
  reason1Cn: "I registered the wrong account (Keep Quillon ID Data and Delete only Tradeloom Data)",
  reason2Cn: "I’m not getting any value from Tradeloom (Delete both Tradeloom and Quillon ID Data)",
  reason3Cn: "Other (Delete both Tradeloom and Quillon ID Data)",
  reasonPlaceholder: "Please input reason…",
  deleteConfirm: "Are you sure you want to delete the account? This process cannot be undone.",
  deleteTrlCrm:
    "You have successfully submitted account deletion request. Your account is now deactivated.",
  workday:
    "You have successfully submitted account deletion request. It will take up to 15 days to fulfill your request.\n",
  deleteQlid:
    "Your account deletion request has been successfully submitted. Our staff will complete your request within 15 business days.",
  deleteNotice:
    "* If you are using this account on another client, please log out before using it again to avoid account errors.",
};
