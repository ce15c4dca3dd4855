import { Asset } from "expo-asset";

import { files } from "../files";

/** The pictures and documents that come with the app, by what importing them gives. */
export const ownFiles = {
  /** Width and height of a picture. */
  sizeOf(picture: number | string): [width: number, height: number] {
    const { width, height } = Asset.fromModule(picture);
    return [width ?? 0, height ?? 0];
  },

  /** The file as a "data:" address, for pages that have no access to the app. */
  async asData(file: number | string, mimeType: string): Promise<string> {
    const { name, type, hash, uri } = Asset.fromModule(file);
    // A picture of an installed app only has the name of a resource. A fresh record lets it be copied to a file.
    const { localUri } = await new Asset({ name, type, hash, uri }).downloadAsync();
    return `data:${mimeType};base64,${await files.readBase64(localUri ?? uri)}`;
  },
};
