import { beforeEach, expect, test, vi } from "vitest";

import { nfcReader } from "./index.ios";

type Kind = "UserCancel" | "Timeout" | "RadioDisabled" | "SystemBusy" | "Unexpected";

/** The native half of an iPhone's NFC, and its system sheet. */
const phone = vi.hoisted(() => ({
  /** What happens to the next sheets. A "missing" one never opens, and its request never ends. */
  sheets: [] as ("busy" | "missing")[],
  sheet: undefined as
    | undefined
    | {
        isMissing: boolean;
        text?: string;
        hold: (tech: string) => void;
        fail: (e: Error) => void;
      },
  opened: 0,
  /** A call or another app covers the app. */
  isCovered: false,
  tag: undefined as undefined | { id: string; tech: string },
  frames: [] as object[],
  answer: (): Promise<[number, number[]]> => Promise.resolve([0, []]),
  tellClosed: (_error: Error | null) => {},
  errorOf: (_kind: Kind) => new Error(),
  /** Closes the sheet, as the member, the app or the phone does. */
  close(kind: Kind) {
    const { sheet } = phone;
    if (!sheet || sheet.isMissing) return;
    phone.sheet = undefined;
    sheet.fail(phone.errorOf(kind));
    phone.tellClosed(kind === "UserCancel" ? null : phone.errorOf(kind));
  },
}));

vi.mock("react-native", () => ({
  AppState: {
    get currentState() {
      return phone.isCovered || (phone.sheet && !phone.sheet.isMissing) ? "inactive" : "active";
    },
  },
}));

vi.mock("react-native-nfc-manager", () => {
  class PhoneError extends Error {}
  const NfcError = {
    UserCancel: class extends PhoneError {},
    Timeout: class extends PhoneError {},
    RadioDisabled: class extends PhoneError {},
    SystemBusy: class extends PhoneError {},
    Unexpected: class extends PhoneError {},
  };
  phone.errorOf = (kind) => new NfcError[kind]();
  const NfcManager = {
    isSupported: () => Promise.resolve(true),
    setEventListener(_name: string, listener: typeof phone.tellClosed) {
      phone.tellClosed = listener;
    },
    requestTechnology: (techs: string[], { alertMessage }: { alertMessage?: string }) =>
      new Promise((found, fail) => {
        if (phone.sheet) throw new PhoneError("Duplicated registration");
        // A tag without a wanted technology is skipped; "Ndef" matches all.
        const hold = (tech: string) => {
          const fitting = techs.find((each) => each === tech || each === "Ndef");
          if (fitting) found(fitting);
        };
        const fate = phone.sheets.shift();
        phone.sheet = { isMissing: fate === "missing", text: alertMessage, hold, fail };
        phone.opened++;
        if (fate === "busy") phone.close("SystemBusy");
      }),
    async cancelTechnologyRequest() {
      const { sheet } = phone;
      if (sheet?.isMissing) {
        // The package waits for the end of the session in vain, and then forgets it.
        await new Promise((resolve) => setTimeout(resolve, 1000));
        if (phone.sheet === sheet) phone.sheet = undefined;
        return;
      }
      phone.close("UserCancel");
    },
    async setAlertMessage(text: string) {
      if (!phone.sheet) throw new PhoneError("Not even registered");
      phone.sheet.text = text;
    },
    async invalidateSessionWithErrorIOS(message: string) {
      if (!phone.sheet) throw new PhoneError("No active session");
      phone.sheet.text = message;
      phone.close("UserCancel");
    },
    getTag: () => Promise.resolve(phone.tag),
    iso15693HandlerIOS: {
      sendRequest(frame: object) {
        phone.frames.push(frame);
        return phone.answer();
      },
    },
  };
  const NfcTech = { Ndef: "Ndef", MifareIOS: "mifare", Iso15693IOS: "iso15693" };
  return { default: NfcManager, NfcError, NfcEvents: {}, NfcTech };
});

const reader = nfcReader();
const request = (text?: string) =>
  reader.requestTechnology(["NfcV"], text).catch((error: unknown) => (error as Error).message);
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
/** Taps a tag, and returns the request that has found it. */
async function tap() {
  const found = request();
  await pass(0);
  phone.sheet?.hold("iso15693");
  expect(await found).toBe("NfcV");
}
const answerOf = (call: Promise<unknown>) =>
  call.catch((error: unknown) => (error as Error).message);

vi.useFakeTimers();

beforeEach(async () => {
  await reader.cancelRequest();
  phone.sheet = undefined;
  phone.sheets = [];
  phone.isCovered = false;
  await pass(10_000);
  phone.opened = 0;
  phone.frames = [];
});

test("a sheet opens for a request alone, and shows its texts to the end", async () => {
  await reader.start();
  await pass(5000);
  expect(phone.opened).toBe(0);

  const found = request("Hold it to the tool");
  await pass(0);
  const { sheet } = phone;
  expect(sheet?.text).toBe("Hold it to the tool");
  sheet?.hold("iso15693");
  await found;
  await reader.setAlertText("Hold still");
  expect(sheet?.text).toBe("Hold still");
  await reader.invalidate("Another tool");
  expect(sheet?.text).toBe("Another tool");
  expect(phone.sheet).toBeUndefined();
  // The flow still ends its request.
  await reader.cancelRequest();
  await reader.cancelRequest();
});

test("a tool has the same UID as on an Android phone, and gets and gives the same frames", async () => {
  await tap();
  phone.tag = { id: "E0260011AABBCCDD", tech: "iso15693" };
  expect(await reader.getTag()).toMatchObject({ id: "ddccbbaa110026e0" });
  phone.tag = { id: "04AABBCCDDEEFF", tech: "mifare" };
  expect(await reader.getTag()).toMatchObject({ id: "04aabbccddeeff" });

  phone.answer = () => Promise.resolve([0, [7, 8]]);
  expect(await reader.transceive("NfcV", Uint8Array.of(0x22, 0xad, 2, 3))).toEqual(
    Uint8Array.of(0, 7, 8),
  );
  expect(phone.frames).toEqual([{ flags: 0x22, commandCode: 0xad, data: [2, 3] }]);
});

test.each<[string, () => void, string | undefined]>([
  ["closed by the member", () => phone.close("UserCancel"), "UserCancel"],
  ["that closes after a minute", () => phone.close("Timeout"), "UserCancel"],
  ["without a radio", () => phone.close("RadioDisabled"), "RadioDisabled"],
  ["with a tag of something else", () => phone.sheet?.hold("mifare"), undefined],
])("a sheet %s ends the request", async (_name, end, outcome) => {
  const ended = request();
  await pass(59_000);
  end();
  expect(await ended).toBe(outcome);
});

test("a new sheet waits until the phone has closed the last one", async () => {
  await tap();
  phone.sheets = ["busy", "busy"];
  await reader.cancelRequest();
  const next = request();
  await pass(1000);
  expect(phone.opened).toBe(1);
  await pass(6000);
  expect(phone.opened).toBe(4);
  phone.sheet?.hold("iso15693");
  expect(await next).toBe("NfcV");
});

test("a sheet that never opens ends its request, and the next one opens", async () => {
  const closed = request();
  await pass(1000);
  phone.close("UserCancel");
  await closed;
  phone.sheets = ["missing"];
  const late = request();
  await pass(10_000);
  phone.sheet?.hold("iso15693");
  expect(await late).toBe("NfcV");
  await reader.cancelRequest();

  phone.sheets = ["missing", "missing"];
  const failed = request();
  await pass(15_000);
  expect(await failed).toBe("TransceiveError");
  await tap();
});

test("no sheet opens below a phone call that has closed the last one", async () => {
  for (const [callMs, opened, outcome] of [
    [3000, 2, "NfcV"],
    [60_000, 1, "TransceiveError"],
  ] as const) {
    phone.opened = 0;
    const found = request();
    await pass(500);
    phone.isCovered = true;
    phone.close("Unexpected");
    await pass(callMs);
    expect(phone.opened).toBe(1);
    phone.isCovered = false;
    await pass(5000);
    expect(phone.opened).toBe(opened);
    phone.sheet?.hold("iso15693");
    expect(await found).toBe(outcome);
    await reader.cancelRequest();
    await pass(5000);
  }
});

test("a cancel always ends the open request, and never the next one", async () => {
  for (const afterMs of [0, 100, 1999, 2000, 2500]) {
    const cancelled = request();
    await pass(afterMs);
    void reader.cancelRequest();
    const next = request();
    expect(await cancelled).toBe("UserCancel");
    // The phone may report the end of the last sheet late, and more than once.
    await pass(1);
    phone.tellClosed(null);
    await pass(5000);
    phone.sheet?.hold("iso15693");
    expect(await next).toBe("NfcV");
    await reader.cancelRequest();
  }

  void request();
  await pass(100);
  await reader.cancelRequest();
  const { opened } = phone;
  await pass(10_000);
  expect(phone.opened).toBe(opened);
});

test("closing the sheet ends an unanswered exchange, and the error says who has closed it", async () => {
  const lost = () => Promise.reject(new Error("Tag connection lost"));
  const silent = () => new Promise<never>(() => {});
  const outcomes: [() => Promise<never>, Kind | undefined, string][] = [
    [silent, "UserCancel", "UserCancel"],
    [lost, "UserCancel", "UserCancel"],
    [silent, "Timeout", "TransceiveError"],
    [lost, undefined, "TransceiveError"],
  ];
  for (const [answer, closed, outcome] of outcomes) {
    await tap();
    phone.answer = answer;
    const answered = answerOf(reader.transceive("NfcV", Uint8Array.of(0x22, 0x2b)));
    await pass(100);
    if (closed) phone.close(closed);
    await pass(1000);
    expect(await answered).toBe(outcome);
    await reader.cancelRequest();
    await pass(5000);
  }
});
