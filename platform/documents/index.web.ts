import { chooseFiles } from "../fileChooser";
import type { Documents } from "./contract";

export const documents: Documents = {
  async choosePdf() {
    const [file] = await chooseFiles({ accept: "application/pdf" });
    return file
      ? { uri: URL.createObjectURL(file), name: file.name, size: file.size, mime: file.type }
      : null;
  },
};
