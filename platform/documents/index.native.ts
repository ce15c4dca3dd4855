import { getDocumentAsync } from "expo-document-picker";
import { File } from "expo-file-system";

import type { Documents } from "./contract";

export const documents: Documents = {
  async choosePdf() {
    const { assets } = await getDocumentAsync({
      type: "application/pdf",
      copyToCacheDirectory: true,
    });
    const chosen = assets?.[0];
    if (!chosen) return null;
    const { uri, name, size, mimeType = "application/pdf" } = chosen;
    return { uri, name, size: size ?? new File(uri).size, mime: mimeType };
  },
};
