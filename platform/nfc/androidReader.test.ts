import { beforeEach, expect, test, vi } from "vitest";

import { nfcReader } from "./index.android";

/** The native half of the phone's NFC. It answers each call a moment later, in the order of the calls. */
const phone = vi.hoisted(() => ({
  isOn: true,
  request: undefined as
    | undefined
    | { found: (technology: string | null) => void; fail: (reason: Error) => void },
  tag: undefined as undefined | { id: string; techTypes: string[] },
  claims: 0,
  tellState: (_event: { state: string }) => {},
}));

vi.mock("react-native-nfc-manager", () => {
  const answered = () => new Promise((resolve) => setTimeout(resolve));
  const NfcManager = {
    start: answered,
    async isEnabled() {
      await answered();
      return phone.isOn;
    },
    async registerTagEvent() {
      await answered();
      if (phone.isOn) phone.claims++;
    },
    setEventListener(_name: string, listener: typeof phone.tellState) {
      phone.tellState = listener;
    },
    async requestTechnology() {
      // The library first asks whether tags are claimed.
      await answered();
      await answered();
      if (phone.request) throw new Error("There is a request already");
      return new Promise((found, fail) => {
        phone.request = { found, fail };
      });
    },
    async cancelTechnologyRequest() {
      await answered();
      phone.request?.fail(new Error("cancelled"));
      phone.request = undefined;
    },
    getTag: () => Promise.resolve(phone.tag),
  };
  return { default: NfcManager, NfcAdapter: {}, NfcEvents: {}, NfcTech: { NfcV: "NfcV" } };
});

const reader = nfcReader();
/** The outcome of a request, and what the phone knows about it. */
const request = () =>
  reader.requestTechnology(["NfcV"]).catch((error: unknown) => (error as Error).message);
const aMoment = () => new Promise((resolve) => setTimeout(resolve));
const waiting = async () => {
  while (!phone.request) await aMoment();
  return phone.request;
};

beforeEach(async () => {
  await reader.cancelRequest();
  phone.isOn = true;
  phone.tag = undefined;
});

test("a cancel always ends the open request, and never the next one", async () => {
  for (let moments = 0; moments < 6; moments++) {
    const cancelled = request();
    for (let moment = 0; moment < moments; moment++) await aMoment();
    void reader.cancelRequest();
    const next = request();
    expect(await cancelled).toBe("UserCancel");
    (await waiting()).found("NfcV");
    expect(await next).toBe("NfcV");
    await reader.cancelRequest();
  }
});

test("turning NFC off ends the request, and turning it on claims tags again", async () => {
  const switchedOff = request();
  await waiting();
  phone.isOn = false;
  phone.tellState({ state: "turning_off" });
  expect(await switchedOff).toBe("RadioDisabled");
  expect(await request()).toBe("RadioDisabled");

  phone.isOn = true;
  const { claims } = phone;
  phone.tellState({ state: "on" });
  await aMoment();
  expect(phone.claims).toBe(claims + 1);
});

test("each request claims the tags, which the phone forgets when it makes the app's window anew", async () => {
  void request();
  await waiting();
  await reader.cancelRequest();

  phone.claims = 0;
  void request();
  await waiting();
  expect(phone.claims).toBeGreaterThan(0);
});

test.each([
  ["a tag of something else offers nothing", "NfcA", undefined],
  ["a tool that is gone at once is lost", "NfcV", "TransceiveError"],
])("%s", async (_name, technology, outcome) => {
  const found = request();
  const { found: tell } = await waiting();
  phone.tag = { id: "E002", techTypes: [`android.nfc.tech.${technology}`] };
  tell(null);
  expect(await found).toBe(outcome);
});
