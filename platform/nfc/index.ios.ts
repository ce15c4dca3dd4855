import { AppState } from "react-native";
import NfcManager, {
  NfcError as PhoneError,
  NfcEvents,
  NfcTech,
  type TagEvent,
} from "react-native-nfc-manager";

import { NfcError, type NfcReader, type NfcTechnology } from "./contract";

/** The phone's names for them. */
const phoneTech = {
  NfcA: NfcTech.MifareIOS,
  NfcV: NfcTech.Iso15693IOS,
} satisfies Record<NfcTechnology, NfcTech>;

/** After closing, the phone's sheet lingers for a moment. A new one that opens earlier fails or never appears. */
const restMs = 2000;
/** How long to wait for a sheet that does not appear. */
const patienceMs = 6000;
const lookMs = 500;
const sheetComesWithinMs = 3000;
/** The phone closes a sheet by itself after a minute. */
const longestSheetMs = 65_000;
/** The phone may report the lost tag before the closed sheet. */
const closingMs = 300;

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Lasts from the call to its cancel. The phone opens its sheet for it, which can close by itself. */
interface Request {
  hasTag: boolean;
  /** Rejects when the request ends, so that nobody waits for a tag that is out of reach. */
  over: Promise<never>;
  end(reason: NfcError): void;
}

function newRequest(): Request {
  let end: Request["end"] = () => {};
  const over = new Promise<never>((_resolve, reject) => {
    end = reject;
  });
  // Most requests end while nobody is waiting for the tag.
  over.catch(() => {});
  return { hasTag: false, over, end };
}

let open: Request | undefined;

let rest: Promise<void> = Promise.resolve();

function closeSheet(): void {
  rest = pause(restMs);
  // Ignore the result: the phone rejects this when the sheet is closed already.
  void NfcManager.cancelTechnologyRequest();
}

/** Without an error the sheet was closed by the member or the app. */
function sheetClosed(error?: Error | null): void {
  // A request that is still waiting for a tag rejects by itself. This event may belong to an earlier one.
  if (open?.hasTag) open.end(new NfcError(error ? "TransceiveError" : "UserCancel", error));
}

/** Something covers the app: the NFC sheet, a call, another app. */
const isCovered = () => AppState.currentState !== "active";

/** Whether this phone is known to report its NFC sheet that way. */
let isCoveredBySheets = false;

/** Rejects when no sheet has appeared. The phone reports nothing then, and would never answer. */
async function unlessNoSheet<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let look: ReturnType<typeof setInterval> | undefined;
  const missing = new Promise<never>((_resolve, reject) => {
    let uncoveredMs = 0;
    look = setInterval(() => {
      isCoveredBySheets ||= isCovered();
      uncoveredMs = isCovered() ? 0 : uncoveredMs + lookMs;
      if (uncoveredMs >= (isCoveredBySheets ? sheetComesWithinMs : longestSheetMs))
        reject(new Error("The phone shows no sheet."));
    }, lookMs);
  });
  try {
    return await Promise.race([answer, missing]);
  } finally {
    clearInterval(look);
  }
}

async function findTag(
  request: Request,
  technologies: readonly NfcTechnology[],
  alertMessage?: string,
): ReturnType<NfcReader["requestTechnology"]> {
  await reader.start();
  // The last one matches every other tag: the phone would skip it, and then find no more.
  const wanted = [...technologies.map((each) => phoneTech[each]), NfcTech.Ndef];
  const deadline = Date.now() + patienceMs;
  for (;;) {
    await rest;
    // The caller has been told already, and expects no sheet any more.
    if (open !== request) throw new NfcError("UserCancel");
    try {
      const found = await unlessNoSheet(NfcManager.requestTechnology(wanted, { alertMessage }));
      request.hasTag = true;
      return technologies.find((each) => phoneTech[each] === found);
    } catch (error) {
      if (error instanceof PhoneError.UserCancel || error instanceof PhoneError.Timeout)
        throw new NfcError("UserCancel", error);
      if (error instanceof PhoneError.RadioDisabled) throw new NfcError("RadioDisabled", error);
      // A call may have closed the sheet. A new one never appears while the app is covered.
      while (isCovered() && Date.now() <= deadline) await pause(lookMs);
      if (Date.now() > deadline) throw new NfcError("TransceiveError", error);
      // By now the sheet may belong to the next request.
      if (open === request) closeSheet();
    }
  }
}

/** The tag's answer. Rejects if the request ends first. */
async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer> {
  if (!open) throw new NfcError("TransceiveError", new Error("No request is open."));
  const { over } = open;
  try {
    return await Promise.race([over, question()]);
  } catch (error) {
    await Promise.race([over, pause(closingMs)]);
    throw new NfcError("TransceiveError", error);
  }
}

/** In the byte order of an Android phone, which is that of the frames. */
function uidOf({ id = "", tech }: TagEvent): string {
  const bytes = id.toLowerCase().match(/../g) ?? [];
  return (tech === phoneTech.NfcV ? bytes.reverse() : bytes).join("");
}

const reader: NfcReader = {
  hasSheet: true,
  async start() {
    NfcManager.setEventListener(NfcEvents.SessionClosed, sheetClosed);
    if (!(await reader.isSupported())) throw new Error("This phone has no NFC.");
  },
  isSupported: () => NfcManager.isSupported(phoneTech.NfcV),
  // An iPhone has no switch for NFC.
  isEnabled: () => Promise.resolve(true),
  async requestTechnology(technologies, alertText) {
    if (open) throw new Error("The phone waits for a tag already.");
    const request = newRequest();
    open = request;
    try {
      return await Promise.race([request.over, findTag(request, technologies, alertText)]);
    } catch (error) {
      if (open === request) await reader.cancelRequest();
      throw error;
    }
  },
  setAlertText: (text) => NfcManager.setAlertMessage(text),
  async invalidate(message) {
    if (open) await NfcManager.invalidateSessionWithErrorIOS(message);
  },
  async getTag() {
    const tag = await ask(() => NfcManager.getTag({ readNdef: false }));
    return tag?.id ? { id: uidOf(tag), techTypes: tag.tech ? [tag.tech] : [] } : undefined;
  },
  async cancelRequest() {
    if (!open) return;
    open.end(new NfcError("UserCancel"));
    open = undefined;
    closeSheet();
  },
  async transceive(technology, frame) {
    const answer = await ask(async () => {
      if (technology === "NfcA") return NfcManager.nfcAHandler.transceive([...frame]);
      // Not `nfcVHandler`: it expects flags and data separately, gets them as a pair, and never answers.
      const [flags = 0, commandCode = 0, ...data] = frame;
      const request = { flags, commandCode, data };
      const [answerFlags, content] = await NfcManager.iso15693HandlerIOS.sendRequest(request);
      return [answerFlags, ...content];
    });
    return Uint8Array.from(answer);
  },
};

export const nfcReader = (): NfcReader => reader;
