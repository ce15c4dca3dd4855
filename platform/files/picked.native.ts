import { Directory, Paths } from "expo-file-system";

/** Where the pickers, the image editor and the camera leave their copies. */
const folders = ["Camera", "DocumentPicker", "ImageManipulator", "ImagePicker"];

/** Deletes the copies of what members photographed or picked; the phone keeps them until it runs out of space. */
export async function forgetPicked(): Promise<void> {
  for (const name of folders) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
