import { File, Paths } from "expo-file-system";

import type { Files } from "./contract";

const own = (name: string) => new File(Paths.document, name);

export const files: Files = {
  async write(name, content) {
    own(name).write(content);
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
