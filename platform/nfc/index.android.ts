import NfcManager, { NfcAdapter, NfcEvents, NfcTech } from "react-native-nfc-manager";

import { NfcError, type NfcReader, type NfcTechnology, withoutSheet } from "./contract";

/** The open request, and why it ends when no tag ends it. */
interface Request {
  end?: "UserCancel" | "RadioDisabled";
}

let open: Request | undefined;

const claimTags = () =>
  NfcManager.registerTagEvent({
    isReaderModeEnabled: true,
    readerModeFlags:
      NfcAdapter.FLAG_READER_NFC_A |
      NfcAdapter.FLAG_READER_NFC_V |
      // Otherwise the phone reads the tag's NDEF message first, and the member has to hold still for longer.
      NfcAdapter.FLAG_READER_SKIP_NDEF_CHECK,
  });

/** Repeated for each request: a phone forgets it when it makes the app's window anew, after a change of its text size. */
async function start(): Promise<void> {
  await NfcManager.start();
  NfcManager.setEventListener(NfcEvents.StateChanged, ({ state }) => {
    // Nothing waits for either call: if something is wrong, the next request reports it.
    const ignored = () => undefined;
    if (state === "turning_off" || state === "off") endRequest("RadioDisabled").catch(ignored);
    // Claiming tags has no effect while NFC is off.
    if (state === "on") claimTags().catch(ignored);
  });
  await claimTags();
}

/** Pending cancels. The next request waits for them, so that they can't end it. */
let ending: Promise<void> = Promise.resolve();

async function cancel(): Promise<void> {
  // The library makes one call to the phone before it forwards a request. Make one here as well: otherwise the cancel
  // overtakes the request that it is meant for.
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

/** The phone also reports no technologies for a tag that was taken away at once. */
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
