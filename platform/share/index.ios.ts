import { Share as ReactShare } from "react-native";

import type { Share, ShareContent, ShareResult } from "./contract";
import { shareFile } from "./files";

// Whoever takes up an app and then changes their mind there is not heard of again.
async function shareText({ title, message, url }: ShareContent): Promise<ShareResult> {
  const text = url ? { message, url } : { message: message ?? "" };
  const { action } = await ReactShare.share(text, { subject: title });
  return action === ReactShare.dismissedAction ? "dismissed" : "completed";
}

export const share: Share = {
  open: async (content) => (await shareFile(content)) ?? shareText(content),
  // An iPhone opens no other app with a text; the sheet has them all.
  openIn: (_target, content) => shareText(content),
};
