export const ambrilApprove = {
  pending: "Pending For Approval",
  approved: "Approved",
  detail: "Your Ambril points will be approved within %{day} working days.",
};
