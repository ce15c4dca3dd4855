import type { HeldCode } from "./codePictures";

const width = 1280;
const height = 720;
const framesPerSecond = 15;

const canvas = Object.assign(document.createElement("canvas"), { width, height });
const pen = canvas.getContext("2d");
let held: HTMLCanvasElement | undefined;

/** What the camera sees: a workbench, and whatever is held before it. */
function draw(): void {
  if (!pen) return;
  const bench = pen.createLinearGradient(0, 0, 0, height);
  bench.addColorStop(0, "#5b5f63");
  bench.addColorStop(1, "#8b8178");
  pen.fillStyle = bench;
  pen.fillRect(0, 0, width, height);
  if (!held) return;
  // The phone shows the middle of the picture, so what is held fits into that.
  const scale = Math.min(300 / held.width, 420 / held.height);
  const nameplate = held.width > held.height;
  const zoom = nameplate ? Math.min(1000 / held.width, 560 / held.height) : scale;
  pen.drawImage(
    held,
    (width - held.width * zoom) / 2,
    (height - held.height * zoom) / 2,
    held.width * zoom,
    held.height * zoom,
  );
}

export async function holdBeforeCamera(code: HeldCode | undefined): Promise<void> {
  // What draws codes knows a hundred kinds of them, and is as large as that.
  held = code && (await import("./codePictures")).drawCode(code);
  draw();
}

/** A new stream each time, as the app ends the one it was given. */
export function openCamera(): MediaStream {
  draw();
  const stream = canvas.captureStream(framesPerSecond);
  // A canvas that stands still sends no pictures, a camera does.
  const drawing = setInterval(() => {
    draw();
    if (stream.getTracks().every((track) => track.readyState === "ended")) clearInterval(drawing);
  }, 1000 / framesPerSecond);
  return stream;
}
