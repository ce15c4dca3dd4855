import { phone } from "../standIn";
import type { Share, ShareContent, ShareResult } from "./contract";

async function shareInBrowser({ title, message, url, file }: ShareContent): Promise<ShareResult> {
  if (file) {
    const link = Object.assign(document.createElement("a"), {
      href: file.uri,
      download: file.name,
    });
    link.click();
    return "completed";
  }
  // Most browsers on desktops have no share sheet, whatever their types say.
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
