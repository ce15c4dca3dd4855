import { Directory, File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";

import { fromBase64 } from "../base64";
import type { ShareContent, ShareResult } from "./contract";

/**
 * The sheet accepts files only. There is no event for when the other app has read one, so each stays until the next.
 */
function fileOf(url: string, type: string, name = "file"): string {
  const folder = new Directory(Paths.cache, "shared");
  if (folder.exists) folder.delete();
  folder.create();
  const file = new File(folder, `${name}.${type.slice(type.indexOf("/") + 1)}`);
  file.write(fromBase64(url.slice(url.indexOf(",") + 1)));
  return file.uri;
}

/** Undefined when there is no file to share. */
export async function shareFile(content: ShareContent): Promise<ShareResult | undefined> {
  const { url, type, filename, title } = content;
  if (!url || !type) return undefined;
  await shareAsync(fileOf(url, type, filename), { mimeType: type, dialogTitle: title });
  return "completed";
}
