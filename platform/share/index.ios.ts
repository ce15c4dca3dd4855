import { Share as ReactShare } from "react-native";

import type { Share, ShareContent, ShareResult } from "./contract";
import { shareFile } from "./files";

// When a member picks an app and then cancels there, the phone does not report it.
async function shareText({ title, message, url }: ShareContent): Promise<ShareResult> {
  const text = url ? { message, url } : { message: message ?? "" };
  const { action } = await ReactShare.share(text, { subject: title });
  return action === ReactShare.dismissedAction ? "dismissed" : "completed";
}

export const share: Share = {
  open: async (content) => (await shareFile(content)) ?? shareText(content),
  // An iPhone can't pass a text directly to another app; the sheet lists them all.
  openIn: (_target, content) => shareText(content),
};
