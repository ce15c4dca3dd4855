import { toCanvas } from "bwip-js/browser";

export interface HeldCode {
  text: string;
  kind: "qr" | "dataMatrix" | "nameplate";
  /** Light on dark. */
  inverted?: boolean;
}

/** Codes are printed in black on a white label; engraved plates of tools show them light on dark. */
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
    // Tools have numbers that the validation of GS1 elements rejects.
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
  pen.fillStyle = "#dfe1e2";
  pen.beginPath();
  pen.roundRect(0, 0, canvas.width, canvas.height, 40);
  pen.fill();
  pen.fillStyle = "#8a9097";
  for (const [x, y] of [
    [45, 45],
    [955, 45],
    [45, 515],
    [955, 515],
  ] as const) {
    pen.beginPath();
    pen.arc(x, y, 16, 0, 2 * Math.PI);
    pen.fill();
  }
  pen.fillStyle = "#15181b";
  pen.font = "600 76px Arial, sans-serif";
  for (const [row, line] of text.split("\n").entries()) pen.fillText(line, 100, 175 + row * 135);
  return canvas;
}
