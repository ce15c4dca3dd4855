import { phone } from "../standIn";
import type { Share, ShareContent, ShareResult } from "./contract";

async function shareInBrowser(content: ShareContent): Promise<ShareResult> {
  const { title, message, url, type, filename = "" } = content;
  if (type && url) {
    Object.assign(document.createElement("a"), { href: url, download: filename }).click();
    return "completed";
  }
  // Most desktop browsers have no share sheet, whatever their types say.
  if (!("share" in navigator)) throw new Error("This browser cannot share");
  try {
    await navigator.share({ title, text: message, url });
    return "completed";
  } catch (error) {
    if (error instanceof DOMException && error.name === "AbortError") return "dismissed";
    throw error;
  }
}

export const share: Share = {
  open: (content) => (phone.share ?? shareInBrowser)(content),
  openIn: (target, content) => (phone.share ?? shareInBrowser)(content, target),
};
