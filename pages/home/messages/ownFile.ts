import { Asset } from "expo-asset";

import { files } from "../../../platform/files";

/** One of the app's own files as data, for pages that have no access to the app. */
export async function ownFileAsData(file: number | string, mimeType: string): Promise<string> {
  const { name, type, hash, uri } = Asset.fromModule(file);
  // A picture of an installed app only has the name of a resource. A fresh record lets it be copied to a file.
  const { localUri } = await new Asset({ name, type, hash, uri }).downloadAsync();
  return `data:${mimeType};base64,${await files.readBase64(localUri ?? uri)}`;
}
