import { expect, jest, test } from "@jest/globals";

import { files } from "#/platform/files";

const mockDisk = new Set<string>();

jest.mock("expo-file-system", () => {
  class File {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join("/");
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    get parentDirectory() {
      return "";
    }
    write() {
      mockDisk.add(this.uri);
    }
    delete() {
      mockDisk.delete(this.uri);
    }
  }
  class Directory {
    create() {}
  }
  return { File, Directory, Paths: { document: "documents" } };
});

test("a tool's photo is found where any version has stored it, until it is removed", async () => {
  const former = "documents/userTool1.jpg";
  mockDisk.add(former);
  expect(await files.uriOf("userTool1.jpg")).toBe(former);
  await files.write("userTool2.jpg", "");
  expect(await files.uriOf("userTool2.jpg")).toBe("documents/files/userTool2.jpg");
  for (const name of ["userTool1.jpg", "userTool2.jpg"]) {
    await files.remove(name);
    expect(await files.uriOf(name)).toBeNull();
  }
  expect([...mockDisk]).toEqual([]);
});
