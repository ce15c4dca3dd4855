import { passOn } from "./heardChip";
import { nfcToolPlans } from "./nfcToolPlans";
import { type DeskTool, nfcToolsAtRest } from "./toolsAtRest";
import {
  type NfcFault,
  type NfcToolEvent,
  type NfcToolMemory,
  VirtualNfcTool,
} from "./virtualNfcTool";
import { type HeldTag, VirtualReader } from "./virtualReader";
import { VirtualTag } from "./virtualTag";
import type { WireLog } from "./wireLog";

/** For a tag that is not a tool: its memory is empty. */
function foreignTag(wire: WireLog): HeldTag {
  const id = "foreignTag";
  const chip = new VirtualTag("f0f0f0f0f0f002e0");
  const { uid, technology } = chip;
  return { uid, technology, transceive: (frame) => passOn(frame, { id, chip, wire }) };
}

export type NfcToolMemories = Readonly<Record<string, NfcToolMemory>>;

/** The NFC tools on the desk, and everything that a person or a fault can do to them. */
export class NfcTools {
  /** Replaces the phone's own NFC. */
  readonly reader = new VirtualReader();
  private heldId: string | undefined;
  private readonly byId: ReadonlyMap<string, VirtualNfcTool>;
  private readonly foreignTag: HeldTag;

  /** `memories`: the result of an earlier `memories()`, to continue with the same tools. */
  constructor(wire: WireLog, memories: NfcToolMemories = {}) {
    this.foreignTag = foreignTag(wire);
    this.byId = new Map(
      nfcToolPlans.map((plan) => [plan.id, new VirtualNfcTool(plan, wire, memories[plan.id])]),
    );
  }

  memories(): NfcToolMemories {
    return Object.fromEntries([...this.byId].map(([id, { memory }]) => [id, memory]));
  }

  tools(): DeskTool[] {
    return nfcToolsAtRest.map((atRest) => {
      const tool = this.byId.get(atRest.id);
      const place = atRest.id === this.heldId ? "held" : "away";
      return { ...atRest, state: tool?.isOff ? "off" : place, settings: { ...tool?.settings } };
    });
  }

  /** Holds the tool to the phone, replacing any other. */
  hold(id: string): void {
    this.reader.hold(id === "foreignTag" ? this.foreignTag : this.get(id));
    this.heldId = id;
  }

  takeAway(): void {
    this.reader.takeAway();
    this.heldId = undefined;
  }

  /** Takes the tool away, if it is the one at the phone. */
  drop(id: string): void {
    if (id === this.heldId) this.takeAway();
  }

  wake(id: string): void {
    this.get(id).wake();
  }

  fail(id: string, how: NfcFault): void {
    this.get(id).fail(how);
  }

  send(id: string, event: NfcToolEvent): void {
    this.get(id).send(event);
  }

  private get(id: string): VirtualNfcTool {
    const tool = this.byId.get(id);
    if (!tool) throw new Error(`There is no NFC tool "${id}" on the desk.`);
    return tool;
  }
}
