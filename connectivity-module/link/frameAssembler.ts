/** Length of the whole frame as its first bytes tell it; undefined while too few of them are there. */
export type FrameLength = (received: Uint8Array) => number | undefined;

/** The rest of a frame follows its beginning at once; what comes later than this belongs to another one. */
const restWithinMs = 2000;

/** Puts frames together that arrive in pieces, and takes apart those that arrive together. */
export class FrameAssembler {
  private held: Uint8Array = new Uint8Array(0);
  private lastPieceAt = 0;

  constructor(
    private readonly frameLength: FrameLength,
    private readonly now: () => number = Date.now,
  ) {}

  add(piece: Uint8Array): Uint8Array[] {
    if (this.now() - this.lastPieceAt > restWithinMs) this.held = new Uint8Array(0);
    this.lastPieceAt = this.now();

    let rest = piece;
    if (this.held.length > 0) {
      rest = new Uint8Array(this.held.length + piece.length);
      rest.set(this.held);
      rest.set(piece, this.held.length);
    }

    const frames: Uint8Array[] = [];
    for (
      let length = this.frameLength(rest);
      length && rest.length >= length;
      length = this.frameLength(rest)
    ) {
      frames.push(rest.slice(0, length));
      rest = rest.slice(length);
    }
    this.held = rest;
    return frames;
  }
}
