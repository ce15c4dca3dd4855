import type { HeldCode } from "./codePictures";

/** The size of the camera's picture while the phone is held upright. */
const width = 1080;
const height = 1920;
const framesPerSecond = 15;
/** The phone shows only the middle of the picture, so keep what is held well inside. */
const room = { code: 480, nameplate: 800 };

const canvas = Object.assign(document.createElement("canvas"), { width, height });
const pen = canvas.getContext("2d");
let held: { picture: HTMLCanvasElement; width: number; turned: number } | undefined;

/** Draws a workbench, and whatever is held before the camera. */
function draw(): void {
  if (!pen) return;
  const bench = pen.createLinearGradient(0, 0, width, height);
  bench.addColorStop(0, "#4a5158");
  bench.addColorStop(0.55, "#7d736a");
  bench.addColorStop(1, "#5d544c");
  pen.fillStyle = bench;
  pen.fillRect(0, 0, width, height);
  if (!held) return;
  const heldHeight = (held.picture.height * held.width) / held.picture.width;
  pen.save();
  pen.translate(width / 2, height / 2);
  pen.rotate(held.turned);
  pen.shadowColor = "#0009";
  pen.shadowBlur = 60;
  pen.shadowOffsetY = 20;
  pen.drawImage(held.picture, -held.width / 2, -heldHeight / 2, held.width, heldHeight);
  pen.restore();
}

draw();

export async function holdBeforeCamera(code: HeldCode | undefined): Promise<void> {
  if (code) {
    // Loaded on demand: the library that draws codes knows a hundred kinds of them, and is large.
    const { drawCode } = await import("./codePictures");
    const isPlate = code.kind === "nameplate";
    // Nobody holds a phone quite straight.
    held = {
      picture: drawCode(code),
      width: isPlate ? room.nameplate : room.code,
      turned: isPlate ? 0 : -0.05,
    };
  } else {
    held = undefined;
  }
  draw();
}

/** A new stream each time, since the app stops the one that it was given. */
export function openCamera(closed: () => void): MediaStream {
  const stream = canvas.captureStream(framesPerSecond);
  // An unchanged canvas sends no frames, but a camera does.
  const drawing = setInterval(() => {
    // Changing one pixel is enough. Redrawing the whole scene with its shadow would keep a slow computer from reading
    // the codes.
    pen?.fillRect(0, 0, 1, 1);
    if (stream.getTracks().some((track) => track.readyState !== "ended")) return;
    clearInterval(drawing);
    closed();
  }, 1000 / framesPerSecond);
  return stream;
}
