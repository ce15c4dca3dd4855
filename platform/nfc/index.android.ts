import NfcManager, { NfcAdapter, NfcEvents, NfcTech } from "react-native-nfc-manager";

import { NfcError, type NfcReader, type NfcTechnology, withoutSheet } from "./contract";

/** The request that is open, and why it ends when no tag ends it. */
interface Request {
  end?: "UserCancel" | "RadioDisabled";
}

let open: Request | undefined;
let started: Promise<void> | undefined;

const claimTags = () =>
  NfcManager.registerTagEvent({
    isReaderModeEnabled: true,
    readerModeFlags:
      NfcAdapter.FLAG_READER_NFC_A |
      NfcAdapter.FLAG_READER_NFC_V |
      // The phone would read the tag's message first, and the member would hold still for longer.
      NfcAdapter.FLAG_READER_SKIP_NDEF_CHECK,
  });

async function begin(): Promise<void> {
  await NfcManager.start();
  NfcManager.setEventListener(NfcEvents.StateChanged, ({ state }) => {
    // Nobody waits for either: the next request tells its caller what is wrong.
    const ignored = () => undefined;
    if (state === "turning_off" || state === "off") endRequest("RadioDisabled").catch(ignored);
    // A claim that is made while NFC is off comes to nothing.
    if (state === "on") claimTags().catch(ignored);
  });
  await claimTags();
}

function start(): Promise<void> {
  started ??= begin().catch((error: unknown) => {
    started = undefined;
    throw error;
  });
  return started;
}

/** Cancels that are under way: the next request waits for them, so that they cannot end it. */
let ending: Promise<void> = Promise.resolve();

async function cancel(): Promise<void> {
  // The library asks the phone one question before it passes a request on. Behind another question, the cancel
  // arrives after the request that it is to end.
  await NfcManager.isEnabled();
  await NfcManager.cancelTechnologyRequest();
}

function endRequest(end: NonNullable<Request["end"]>): Promise<void> {
  if (open) {
    open.end = end;
    open = undefined;
    ending = cancel();
  }
  return ending;
}

/** The phone also finds nothing in a tag that is taken away at once. */
async function isTagFor(technologies: readonly NfcTechnology[]): Promise<boolean> {
  const tag = await reader.getTag();
  return technologies.some((each) => tag?.techTypes.includes(`android.nfc.tech.${each}`));
}

async function request(
  current: Request,
  technologies: readonly NfcTechnology[],
): ReturnType<NfcReader["requestTechnology"]> {
  await ending.catch(() => undefined);
  await start();
  if (!(await NfcManager.isEnabled())) throw new NfcError("RadioDisabled");
  if (current.end) throw new NfcError(current.end);
  const found = await NfcManager.requestTechnology(technologies.map((each) => NfcTech[each]));
  if (!found && (await isTagFor(technologies)))
    throw new NfcError("TransceiveError", "Tag was lost");
  return technologies.find((each) => NfcTech[each] === found);
}

const reader: NfcReader = {
  ...withoutSheet,
  start,
  isSupported: () => NfcManager.isSupported(),
  isEnabled: () => NfcManager.isEnabled(),
  async requestTechnology(technologies) {
    if (open) throw new Error("The phone waits for a tag already.");
    const current: Request = {};
    open = current;
    try {
      return await request(current, technologies);
    } catch (error) {
      const { end } = current;
      if (open === current) await endRequest("UserCancel");
      throw end ? new NfcError(end, error) : error;
    }
  },
  async getTag() {
    const tag = await NfcManager.getTag({ readNdef: false });
    if (!tag?.id) return undefined;
    return { id: tag.id.toLowerCase(), techTypes: tag.techTypes ?? [], type: tag.type };
  },
  cancelRequest: () => endRequest("UserCancel"),
  async transceive(technology, frame) {
    const handler = technology === "NfcV" ? NfcManager.nfcVHandler : NfcManager.nfcAHandler;
    try {
      return Uint8Array.from(await handler.transceive([...frame]));
    } catch (error) {
      throw new NfcError("TransceiveError", error);
    }
  },
};

export const nfcReader = (): NfcReader => reader;
