export const globalWarning = {
  title: "Warning",
  account_warned_message:
    "You have been detected for a potential fraudulent case. Next time of fraudulent cases will cause a permanent block on your account.",
  account_blocked_message1:
    "You have been permanently blocked by system due to second fraudulent case detected.",
  account_blocked_message2:
    "<message>If you want to restore your account, please call the official customer service hotline of Tavik:</message> <strong>%{hotline}</strong>",
};
