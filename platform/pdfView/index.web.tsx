import type { PDFDocumentProxy } from "pdfjs-dist";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView } from "react-native";

import { servedFile } from "../served";
import type { PdfViewProps } from "./contract";

/** Draws its page when it comes near the window: manuals have hundreds of them. */
function Page({ pdf, number }: { pdf: PDFDocumentProxy; number: number }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    const target = canvas.current;
    if (!target) return undefined;
    let drawing: { cancel(): void } | undefined;
    const draw = async () => {
      const page = await pdf.getPage(number);
      const { width } = page.getViewport({ scale: 1 });
      const viewport = page.getViewport({ scale: (target.clientWidth * devicePixelRatio) / width });
      target.width = viewport.width;
      target.height = viewport.height;
      const task = page.render({ canvas: target, viewport });
      drawing = task;
      await task.promise;
    };
    const watcher = new IntersectionObserver(
      (entries) => {
        if (!entries.some((entry) => entry.isIntersecting)) return;
        watcher.disconnect();
        // A page that cannot be drawn stays white; the others can still be read.
        draw().catch(() => undefined);
      },
      { rootMargin: "600px" },
    );
    watcher.observe(target);
    return () => {
      watcher.disconnect();
      drawing?.cancel();
    };
  }, [pdf, number]);
  // Until it is drawn, a page takes the room of an upright A4 one.
  return (
    <canvas
      ref={canvas}
      width={210}
      height={297}
      style={{ width: "100%", background: "white", marginBottom: 8 }}
    />
  );
}

export function PdfView({ uri, style, onLoaded, onError }: PdfViewProps) {
  const [pdf, setPdf] = useState<PDFDocumentProxy>();
  const loaded = useEffectEvent((pages: number) => onLoaded?.(pages));
  const failed = useEffectEvent((cause: unknown) =>
    onError?.(cause instanceof Error ? cause : new Error(String(cause))),
  );
  useEffect(() => {
    let gone = false;
    let opened: PDFDocumentProxy | undefined;
    const open = async () => {
      const { getDocument, GlobalWorkerOptions } = await import("pdfjs-dist");
      GlobalWorkerOptions.workerSrc = servedFile("pdf.worker.min.mjs");
      opened = await getDocument(uri).promise;
      if (gone) {
        await opened.destroy();
        return;
      }
      setPdf(opened);
      loaded(opened.numPages);
    };
    open().catch((error: unknown) => {
      if (!gone) failed(error);
    });
    return () => {
      gone = true;
      void opened?.destroy();
    };
  }, [uri]);
  return (
    <ScrollView style={[{ flex: 1 }, style]}>
      {pdf &&
        Array.from({ length: pdf.numPages }, (_, at) => (
          <Page key={at} pdf={pdf} number={at + 1} />
        ))}
    </ScrollView>
  );
}
