import { Directory, Paths } from "expo-file-system";

/** Where the pickers, the editor of pictures and the camera leave their copies. */
const folders = ["Camera", "DocumentPicker", "ImageManipulator", "ImagePicker"];

/** Deletes the copies of what members took or chose; the phone keeps them until it runs out of room. */
export async function forgetPicked(): Promise<void> {
  for (const name of folders) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
