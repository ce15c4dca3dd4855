export const accountDeletion = {
  title: "Account deletion",
  pageDesc: "Before you delete your account, please read this:",
  note: "Note",
  note1: "1. Your registered tools and their warranty records will be deleted.",
  note2: "2. Your points, coupons and cash rewards will be lost.",
  note3: "3. Gifts that are still on their way can no longer be tracked.",
  note4: "4. The deletion cannot be undone.",
  note5: "5. If you have any questions, please call us first.",
  serviceLine: "Customer Service Hotline",
  businessHourTitle: "Business hours:",
  businessHour: "8:00 – 16:30, Mon - Fri, Except Holiday",
  logOff: "Log off in %{count} seconds",
};
