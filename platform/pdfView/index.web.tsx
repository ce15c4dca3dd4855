import type { PDFDocumentProxy } from "pdfjs-dist";
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator, View } from "react-native";

import { servedFile } from "../served";
import type { PdfViewProps } from "./contract";

/** Pixels per point of the window, so that small print stays sharp when it is enlarged. */
const sharpness = () => Math.max(2, devicePixelRatio);

interface PageProps {
  pdf: PDFDocumentProxy;
  number: number;
  /** Called when the page reaches the middle of the window. */
  onReached: () => void;
  onLinkPressed?: (address: string) => void;
}

/** Rendered only while it is near the window: manuals have hundreds of pages, and each takes megabytes. */
function Page({ pdf, number, onReached, onLinkPressed }: PageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const reached = useEffectEvent(onReached);
  useEffect(() => {
    if (!canvas.current) return undefined;
    const watcher = new IntersectionObserver(
      (entries) => {
        if (entries.at(-1)?.isIntersecting) reached();
      },
      { rootMargin: "-50% 0px" },
    );
    watcher.observe(canvas.current);
    return () => watcher.disconnect();
  }, []);
  useEffect(() => {
    const target = canvas.current;
    if (!target) return undefined;
    let drawing: { cancel(): void } | undefined;
    /** How often it has come near or gone. */
    let moves = 0;
    const draw = async () => {
      const move = moves;
      const page = await pdf.getPage(number);
      if (move !== moves) return;
      const { width } = page.getViewport({ scale: 1 });
      const viewport = page.getViewport({ scale: (target.clientWidth * sharpness()) / width });
      target.width = viewport.width;
      target.height = viewport.height;
      target.style.aspectRatio = `${viewport.width} / ${viewport.height}`;
      const task = page.render({ canvas: target, viewport });
      drawing = task;
      await task.promise;
    };
    const forget = () => {
      moves++;
      drawing?.cancel();
      target.width = 0;
      target.height = 0;
    };
    const watcher = new IntersectionObserver(
      (entries) => {
        forget();
        // A page that can't be rendered stays white; the others can still be read.
        if (entries.at(-1)?.isIntersecting) draw().catch(() => undefined);
      },
      // Relative to the scroll view, since that clips the page.
      { root: target.closest("[tabindex]"), rootMargin: "600px" },
    );
    watcher.observe(target);
    return () => {
      watcher.disconnect();
      forget();
    };
  }, [pdf, number]);
  // Until it is rendered, a page takes the space of an upright A4 one.
  return (
    <canvas
      ref={canvas}
      onClick={({ currentTarget, nativeEvent }) => {
        const { clientWidth, clientHeight } = currentTarget;
        linkAt(pdf, number, nativeEvent.offsetX / clientWidth, nativeEvent.offsetY / clientHeight)
          .then((address) => address && onLinkPressed?.(address))
          // The document was closed in the meantime.
          .catch(() => undefined);
      }}
      style={{ width: "100%", aspectRatio: "210 / 297", background: "white", marginBottom: "2%" }}
    />
  );
}

interface Annotation {
  /** Only links have one. */
  url?: string;
  rect: [left: number, bottom: number, right: number, top: number];
}

/** The web address at a point of a page, given as fractions of its width and height. */
async function linkAt(pdf: PDFDocumentProxy, number: number, across: number, down: number) {
  const page = await pdf.getPage(number);
  const viewport = page.getViewport({ scale: 1 });
  const [x, y] = viewport.convertToPdfPoint(across * viewport.width, down * viewport.height) as [
    number,
    number,
  ];
  const annotations = (await page.getAnnotations()) as Annotation[];
  return annotations.find(
    ({ url, rect: [left, bottom, right, top] }) =>
      Boolean(url) && left <= x && x <= right && bottom <= y && y <= top,
  )?.url;
}

const largeScale = 2.5;

/** Scrolls the pages. A double tap enlarges them around the point that it hits, and the next one undoes that. */
function Pages({ children }: { children: ReactNode }) {
  const [isLarge, setLarge] = useState(false);
  return (
    <div
      tabIndex={0}
      style={{ flex: 1, minHeight: 0, overflow: "auto" }}
      onDoubleClick={({ currentTarget: room, clientX, clientY }) => {
        const growth = isLarge ? 1 / largeScale : largeScale;
        const { left, top } = room.getBoundingClientRect();
        const [x, y] = [clientX - left, clientY - top];
        const place = {
          left: (room.scrollLeft + x) * growth - x,
          top: (room.scrollTop + y) * growth - y,
        };
        setLarge(!isLarge);
        requestAnimationFrame(() => room.scrollTo(place));
      }}
    >
      <div style={{ width: isLarge ? `${largeScale * 100}%` : "100%" }}>{children}</div>
    </div>
  );
}

export function PdfView(props: PdfViewProps) {
  const { uri, style, onLoaded, onPageChanged, onLinkPressed, onError } = props;
  /** Without `pdf` the document can't be read. */
  const [end, setEnd] = useState<{ uri: string; pdf?: PDFDocumentProxy }>();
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
      opened = await getDocument(uri.replace(/^bundle-assets:\/\//, servedFile(""))).promise;
      if (gone) {
        await opened.destroy();
        return;
      }
      setEnd({ uri, pdf: opened });
      loaded(opened.numPages);
    };
    open().catch((error: unknown) => {
      if (gone) return;
      setEnd({ uri });
      failed(error);
    });
    return () => {
      gone = true;
      void opened?.destroy();
    };
  }, [uri]);
  if (end?.uri !== uri) return <ActivityIndicator size="large" style={[{ flex: 1 }, style]} />;
  const { pdf } = end;
  return (
    <View style={[{ flex: 1 }, style]}>
      <Pages key={uri}>
        {pdf &&
          Array.from({ length: pdf.numPages }, (_, at) => (
            <Page
              key={at}
              pdf={pdf}
              number={at + 1}
              onReached={() => onPageChanged?.(at + 1)}
              onLinkPressed={onLinkPressed}
            />
          ))}
      </Pages>
    </View>
  );
}
