import { decode } from "jpeg-js";

/**
 * The inverted picture, as an 8-bit BMP whose palette runs from white to black: the phone's reader does not detect
 * codes that are light on dark.
 */
export function negative(jpeg: Uint8Array): Uint8Array {
  const { width, height, data } = decode(jpeg, { useTArray: true });
  const rowLength = (width + 3) & ~3;
  const paletteAt = 54;
  const pixelsAt = paletteAt + 256 * 4;
  const bmp = new Uint8Array(pixelsAt + rowLength * height);
  const head = new DataView(bmp.buffer);
  head.setUint16(0, 0x424d);
  head.setInt32(2, bmp.length, true);
  head.setInt32(10, pixelsAt, true);
  head.setInt32(14, 40, true);
  head.setInt32(18, width, true);
  // A negative height: the first row is the top one.
  head.setInt32(22, -height, true);
  // One plane, eight bits per pixel.
  head.setInt32(26, 1 + (8 << 16), true);
  head.setInt32(46, 256, true);
  for (let shade = 0; shade < 256; shade++) {
    bmp.fill(255 - shade, paletteAt + shade * 4, paletteAt + shade * 4 + 3);
  }
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      // Codes are nearly grey, so one colour channel is enough.
      bmp[pixelsAt + y * rowLength + x] = data[(y * width + x) * 4 + 1] ?? 0;
    }
  }
  return bmp;
}
