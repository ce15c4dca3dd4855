import type { RefObject } from "react";
import type { View } from "react-native";

import { toBase64 } from "#/platform/base64";
import { files } from "#/platform/files";
import { captureView } from "#/platform/viewCapture";
import type { Capture } from "#/platform/viewCapture/contract";

export type FileType = "PDF" | "PNG";

export const mimeTypes = { PDF: "application/pdf", PNG: "image/png" } as const;

/** Everything that the view holds, as a data URL. */
export async function reportFile(view: RefObject<View | null>, type: FileType): Promise<string> {
  const isPdf = type === "PDF";
  const picture = await captureView(view, isPdf ? { format: "jpg", quality: 0.9 } : undefined);
  try {
    const taken = await files.readBase64(picture.uri);
    const content = isPdf ? await onePage(taken, picture) : taken;
    return `data:${mimeTypes[type]};base64,${content}`;
  } finally {
    picture.release();
  }
}

/** As wide as a sheet of A4, and as high as the picture needs. */
const pageWidth = 595;

async function onePage(jpeg: string, { width, height }: Capture): Promise<string> {
  const { PDFDocument } = await import("@cantoo/pdf-lib");
  const document = await PDFDocument.create();
  const size = { width: pageWidth, height: (pageWidth * height) / width };
  document.addPage([size.width, size.height]).drawImage(await document.embedJpg(jpeg), size);
  const content = await document.save();
  // Each report takes the place of the last one.
  await files.write("file.pdf", content);
  return toBase64(content);
}
