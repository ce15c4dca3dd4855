import { Directory, File, Paths } from "expo-file-system";

import type { Files } from "./contract";

function own(name: string): File {
  const file = new File(Paths.document, "files", name);
  if (file.exists) return file;
  // Earlier versions kept the photos of tools beside the folder.
  const former = new File(Paths.document, name);
  return former.exists ? former : file;
}

export const files: Files = {
  async write(name, content) {
    const file = own(name);
    new Directory(file.parentDirectory).create({ intermediates: true, idempotent: true });
    file.write(content);
  },
  async readText(name) {
    const file = own(name);
    return file.exists ? file.text() : null;
  },
  async readBytes(name) {
    const file = own(name);
    return file.exists ? file.bytes() : null;
  },
  async remove(name) {
    const file = own(name);
    if (file.exists) file.delete();
  },
  readBase64: (uri) => new File(uri).base64(),
  async uriOf(name) {
    const file = own(name);
    return file.exists ? file.uri : null;
  },
};
