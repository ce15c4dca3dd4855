import { toCanvas } from "bwip-js/browser";

export interface HeldCode {
  text: string;
  kind: "qr" | "dataMatrix" | "nameplate";
  /** Light on dark. */
  inverted?: boolean;
}

/** Codes are printed in black on a white label; tools with engraved plates have them the other way round. */
export function drawCode({ text, kind, inverted = false }: HeldCode): HTMLCanvasElement {
  return kind === "nameplate" ? drawNameplate(text) : drawMatrix(text, kind, inverted);
}

function drawMatrix(text: string, kind: "qr" | "dataMatrix", inverted: boolean): HTMLCanvasElement {
  const canvas = document.createElement("canvas");
  const elements = /^\(\d{2,4}\)/.test(text);
  const options = {
    bcid: { qr: "qrcode", dataMatrix: elements ? "gs1datamatrix" : "datamatrix" }[kind],
    text,
    scale: 8,
    padding: 3,
    // Tools carry numbers that the common list of GS1 elements forbids.
    dontlint: true,
    barcolor: inverted ? "FFFFFF" : "000000",
    backgroundcolor: inverted ? "000000" : "FFFFFF",
  };
  toCanvas(canvas, options);
  return canvas;
}

function drawNameplate(text: string): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement("canvas"), { width: 1000, height: 560 });
  const pen = canvas.getContext("2d");
  if (!pen) throw new Error("The browser draws no pictures");
  pen.fillStyle = "#e9e9e6";
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.fillStyle = "#111";
  pen.font = "600 64px Arial, sans-serif";
  for (const [row, line] of text.split("\n").entries()) pen.fillText(line, 70, 150 + row * 130);
  return canvas;
}
