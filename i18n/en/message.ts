export const message = {
  title: "Message",
  types: ["All", "Marketing", "Service", "System"] as const,
  message_content_title: "Message",
  message_content_title_detail: "Message details",
  search_content_placeholder: "Search messages",
  here: "here",
  reason: "Reason:",
};
