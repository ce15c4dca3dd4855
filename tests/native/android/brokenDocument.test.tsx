import { beforeEach, expect, jest, test } from "@jest/globals";
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";

import { PdfView } from "#/platform/pdfView";

const mockFiles = new Set<string>();
const mockDownload = jest.fn();

jest.mock("react-native-pdf", () => jest.requireActual("react-native-pdf"));
jest.mock("react-native-blob-util", () => ({
  __esModule: true,
  default: {
    fs: {
      dirs: { CacheDir: "" },
      stat: async (file: string) => {
        if (!mockFiles.has(file)) throw new Error("There is no such file.");
        return { size: 1 };
      },
      unlink: async (file: string) => void mockFiles.delete(file),
      cp: async (_from: string, to: string) => void mockFiles.add(to),
    },
    config: () => ({
      fetch: (_method: string, address: string) => {
        mockDownload(address);
        const answer = Promise.resolve({ respInfo: { status: 200, headers: {} } });
        return Object.assign(answer, { progress: () => answer });
      },
    }),
  },
}));

beforeEach(() => {
  mockFiles.clear();
  mockDownload.mockClear();
});

test("a document that came broken is fetched again at the next try, and a sound one is kept", async () => {
  const open = async (message: string) => {
    const onError = jest.fn();
    const page = render(<PdfView uri="https://site.example/a.pdf" onError={onError} />);
    const view = await waitFor(() => {
      const found = screen.UNSAFE_root.findAll(({ props }) => props["path"] !== undefined);
      expect(found).not.toHaveLength(0);
      return found.at(-1)!;
    });
    fireEvent(view, "change", { nativeEvent: { message } });
    page.unmount();
    return onError.mock.calls.length;
  };
  expect(await open("error|no PDF")).toBe(1);
  expect(await open("loadComplete|2|100|100|[]")).toBe(0);
  expect(mockDownload).toHaveBeenCalledTimes(2);
  expect(await open("loadComplete|2|100|100|[]")).toBe(0);
  expect(mockDownload).toHaveBeenCalledTimes(2);
});
