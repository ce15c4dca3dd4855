import { startActivityAsync } from "expo-intent-launcher";
import { Share as ReactShare } from "react-native";

import type { Share, ShareContent } from "./contract";
import { shareFile } from "./files";

/** The activity of each app that accepts a text. */
const targets = {
  facebook: {
    packageName: "com.facebook.katana",
    className: "com.facebook.composer.shareintent.ImplicitShareIntentHandlerDefaultAlias",
  },
  wechat: { packageName: "com.tencent.mm", className: "com.tencent.mm.ui.tools.ShareImgUI" },
  timeline: {
    packageName: "com.tencent.mm",
    className: "com.tencent.mm.ui.tools.ShareToTimeLineUI",
  },
};

// Android passes on a single text, so the address is part of it.
const textOf = ({ message, url }: ShareContent) => [message, url].filter(Boolean).join("\n");

export const share: Share = {
  async open(content) {
    const shared = await shareFile(content);
    if (shared) return shared;
    const { action } = await ReactShare.share({ title: content.title, message: textOf(content) });
    return action === ReactShare.dismissedAction ? "dismissed" : "completed";
  },
  async openIn(target, content) {
    await startActivityAsync("android.intent.action.SEND", {
      ...targets[target],
      type: "text/plain",
      extra: {
        "android.intent.extra.TEXT": textOf(content),
        "android.intent.extra.SUBJECT": content.title ?? "",
      },
    });
    return "completed";
  },
};
