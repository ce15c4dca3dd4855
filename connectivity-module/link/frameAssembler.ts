/**
 * The length of the frame at the start of the bytes: `undefined` if more bytes are needed to tell, 0 if they are not
 * the start of a frame.
 */
export type FrameLength = (received: Uint8Array) => number | undefined;

/** The rest of a frame follows its beginning at once; what comes later than this belongs to another one. */
const restWithinMs = 2000;
const nothing: Uint8Array = new Uint8Array(0);

/** Puts frames together that arrive in packets, and takes apart those that arrive together. */
export class FrameAssembler {
  /** The beginning of the next frame. */
  private held = nothing;
  private begunAt = 0;

  constructor(
    private readonly frameLength: FrameLength,
    private readonly now: () => number = Date.now,
  ) {}

  add(packet: Uint8Array): Uint8Array[] {
    if (this.now() - this.begunAt > restWithinMs) this.held = nothing;
    const frames: Uint8Array[] = [];
    let rest = joined(this.held, packet);
    let length = this.frameLength(rest);
    while (length && rest.length >= length) {
      frames.push(rest.slice(0, length));
      rest = rest.slice(length);
      length = this.frameLength(rest);
    }
    if (this.held.length === 0 || frames.length > 0) this.begunAt = this.now();
    this.held = length === 0 ? nothing : rest;
    // Something else stands where a frame has to begin: a packet was lost, and the frame before it has a wrong end.
    return length === 0 ? [] : frames;
  }
}

function joined(first: Uint8Array, second: Uint8Array): Uint8Array {
  const both = new Uint8Array(first.length + second.length);
  both.set(first);
  both.set(second, first.length);
  return both;
}
