import { Directory, File, Paths } from "expo-file-system";
import { startActivityAsync } from "expo-intent-launcher";
import { shareAsync } from "expo-sharing";
import { Share as ReactShare } from "react-native";

import { fromBase64 } from "../base64";
import type { Share, ShareContent } from "./contract";

/** The page of each app that takes a text. */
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

// Android hands over one text; the address belongs into it.
const textOf = ({ message, url }: ShareContent) => [message, url].filter(Boolean).join("\n");

/** The sheet takes files only. Nobody tells when the other app has read one, so each stays until the next. */
function fileOf(url: string, type: string, name = "file"): string {
  const folder = new Directory(Paths.cache, "shared");
  if (folder.exists) folder.delete();
  folder.create();
  const file = new File(folder, `${name}.${type.slice(type.indexOf("/") + 1)}`);
  file.write(fromBase64(url.slice(url.indexOf(",") + 1)));
  return file.uri;
}

export const share: Share = {
  async open(content) {
    const { url, type, filename, title } = content;
    if (url && type) {
      const uri = fileOf(url, type, filename);
      await shareAsync(uri, { mimeType: type, dialogTitle: title });
      return "completed";
    }
    const { action } = await ReactShare.share({ title, message: textOf(content) });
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
