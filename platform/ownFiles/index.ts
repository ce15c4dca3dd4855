import { Asset } from "expo-asset";

import { files } from "../files";

/** The pictures and documents that are part of the app, by the value that importing them returns. */
export const ownFiles = {
  /** Width and height of a picture. */
  sizeOf(picture: number | string): [width: number, height: number] {
    const { width, height } = Asset.fromModule(picture);
    return [width ?? 0, height ?? 0];
  },

  /** The file as a data URL, for pages that have no access to the app's files. */
  async asData(file: number | string, mimeType: string): Promise<string> {
    const { name, type, hash, uri } = Asset.fromModule(file);
    // In an installed app a picture only has a resource name. A new `Asset` makes it possible to copy it to a file.
    const { localUri } = await new Asset({ name, type, hash, uri }).downloadAsync();
    return `data:${mimeType};base64,${await files.readBase64(localUri ?? uri)}`;
  },
};
