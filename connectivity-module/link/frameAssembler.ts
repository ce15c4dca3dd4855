/**
 * The length of the frame at the start of the bytes: `undefined` if more bytes are needed to tell, 0 if they are not
 * the start of a frame.
 */
export type FrameLength = (received: Uint8Array) => number | undefined;

interface Parts {
  frames: Uint8Array[];
  /** The beginning of the next frame. */
  rest: Uint8Array;
  /** False when something else stands where a frame has to begin. */
  isSound: boolean;
}

/** The rest of a frame follows its beginning at once; what comes later than this belongs to another one. */
const restWithinMs = 2000;
const nothing: Uint8Array = new Uint8Array(0);

/**
 * Puts frames together that arrive in packets, and takes apart those that arrive together. A lost packet costs the
 * frame that it belongs to and no other.
 */
export class FrameAssembler {
  private held = nothing;
  /** The length of the packets that carry the held frame. Only its last one can be shorter. */
  private packetLength = 0;
  private lastPacketAt = 0;

  constructor(
    private readonly frameLength: FrameLength,
    private readonly now: () => number = Date.now,
  ) {}

  add(packet: Uint8Array): Uint8Array[] {
    if (this.now() - this.lastPacketAt > restWithinMs) this.held = nothing;
    this.lastPacketAt = this.now();

    const alone = this.takeApart(packet);
    if (this.held.length === 0 || this.beginsAnew(packet, alone)) {
      this.held = alone.rest;
      this.packetLength = packet.length;
      return alone.frames;
    }
    const { frames, rest, isSound } = this.takeApart(joined(this.held, packet));
    this.held = rest;
    // If the bytes after a frame can't start another one, a packet was lost and the frame was joined from the wrong
    // parts.
    return isSound ? frames : [];
  }

  /**
   * Whether the packet starts a new frame, although the held one is incomplete. The middle of a frame can look like a
   * start, but then its lengths would hardly match as well.
   */
  private beginsAnew(packet: Uint8Array, { rest, isSound }: Parts): boolean {
    const goesOn = this.frameLength(rest) !== undefined && packet.length >= this.packetLength;
    return isSound && (rest.length === 0 || goesOn);
  }

  private takeApart(bytes: Uint8Array): Parts {
    const frames: Uint8Array[] = [];
    let rest = bytes;
    let length = this.frameLength(rest);
    while (length && rest.length >= length) {
      frames.push(rest.slice(0, length));
      rest = rest.slice(length);
      length = this.frameLength(rest);
    }
    return length === 0
      ? { frames, rest: nothing, isSound: false }
      : { frames, rest, isSound: true };
  }
}

function joined(first: Uint8Array, second: Uint8Array): Uint8Array {
  const both = new Uint8Array(first.length + second.length);
  both.set(first);
  both.set(second, first.length);
  return both;
}
