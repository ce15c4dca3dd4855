import { firstValueFrom } from "rxjs";
import { describe, expect, test } from "vitest";

import type { TagSession } from "#/connectivity-module/nfc";
import { commands, mailboxBits } from "#/connectivity-module/nfc/drivers/st25dvCommands";
import { join, noBytes } from "#/connectivity-module/nfc/kit/codec";

import { phone } from "./phone";

const locked = { HMI_LOCK: { isHmiLocked: 1 } } as const;
const unlocked = { HMI_LOCK: { isHmiLocked: 0 } };
const lock = (tool: TagSession) => tool.write(locked);
const ofKind = (message: string) => ({ name: "PTNfcSDKError", message });

describe("a request", () => {
  test.each([
    ["a foreign tag", "foreignTag", "UnsupportedTag"],
    ["a program that plays a tool", "emulated", "UnsupportedTool"],
  ])("that finds %s fails, and the next one works", async (_tag, id, kind) => {
    const { tap } = phone();
    await expect(tap(id, lock)).rejects.toMatchObject(ofKind(kind));
    await tap("lurit", lock);
  });

  test("that finds a tool of tomorrow fails, and the tool can be tapped again", async () => {
    const { tools, tap } = phone();
    tools.fail("lurit", "unsupported");
    await expect(tap("lurit", lock)).rejects.toMatchObject(ofKind("UnsupportedProtocol"));
    await tap("lurit", lock);
  });

  test("ends with a cancel or with the phone's switch, and the next one works", async () => {
    const { tools, tap, nfcSdkRx } = phone();
    const cancelled = firstValueFrom(nfcSdkRx.startRequest());
    nfcSdkRx.endRequest();
    await expect(cancelled).rejects.toMatchObject(ofKind("UserCancel"));

    const switchedOff = firstValueFrom(nfcSdkRx.startRequest());
    tools.reader.switch(false);
    await expect(switchedOff).rejects.toMatchObject(ofKind("RadioDisabled"));
    await expect(tap("lurit", lock)).rejects.toMatchObject(ofKind("RadioDisabled"));
    tools.reader.switch(true);
    await tap("lurit", lock);
  });
});

test.each([
  ["timeout", "TransceiveError"],
  ["refused", "RequestFailed"],
  ["lost", "RequestFailed"],
  ["off", "PowerOff"],
] as const)("%s: a setting fails, and the next one is taken", async (fault, kind) => {
  const { tools, tap, settingsOf } = phone();
  tools.fail("lurit", fault);
  await expect(tap("lurit", lock)).rejects.toMatchObject(ofKind(kind));
  expect(settingsOf("lurit")).toMatchObject(unlocked);
  tools.wake("lurit");
  await tap("lurit", lock);
  expect(settingsOf("lurit")).toMatchObject(locked);
});

test("a setting that the tool holds is done, though it was not confirmed", async () => {
  const { tools, tap, settingsOf } = phone();
  tools.fail("lurit", "unconfirmed");
  await tap("lurit", lock);
  expect(settingsOf("lurit")).toMatchObject(locked);
});

type Phone = ReturnType<typeof phone>;

test.each([
  ["zandorPlus", "the tool is taken away", ({ tools }: Phone) => tools.takeAway()],
  ["noctarin", "the tool is taken away", ({ tools }: Phone) => tools.takeAway()],
  ["noctarin", "another tool takes its place", ({ tools }: Phone) => tools.hold("zandorPlus")],
  ["noctarin", "the tap is cancelled", ({ nfcSdkRx }: Phone) => void nfcSdkRx.endRequest()],
  ["noctarin", "NFC is switched off", ({ tools }: Phone) => tools.reader.switch(false)],
])("%s: whenever %s, the tap fails and the next one works", async (id, _fault, disturb) => {
  const setAndRead = async (tool: TagSession) => {
    await lock(tool);
    await tool.read();
  };
  /** The exchanges of a tap that fails at one of them, or at none. */
  const tapDisturbedAt = async (last?: number) => {
    const all = phone();
    let exchanges = 0;
    const mend = all.spoil((_command, exchange) => {
      if (exchanges++ === last) disturb(all);
      return exchange();
    });
    const end = await all.tap(id, setAndRead).then(
      () => "done",
      (error: Error) => error.message,
    );
    mend();
    all.tools.reader.switch(true);
    await all.tap(id, setAndRead);
    expect(all.settingsOf(id)).toMatchObject(locked);
    return { exchanges, end };
  };
  const { exchanges } = await tapDisturbedAt();
  expect(exchanges).toBeGreaterThan(15);
  const ends = [];
  for (let last = 0; last < exchanges; last++) ends.push((await tapDisturbedAt(last)).end);
  expect(new Set(ends)).toEqual(new Set(["TransceiveError"]));
});

test("a tap that begins before a cancelled one has ended works, too", async () => {
  const { tools, tap, nfcSdkRx, settingsOf } = phone();
  tools.fail("zandorPlus", "timeout");
  await tap("zandorPlus", async (tool) => {
    const cancelled = Promise.allSettled([lock(tool)]);
    nfcSdkRx.endRequest();
    await lock(await firstValueFrom(nfcSdkRx.startRequest()));
    expect(await cancelled).toMatchObject([{ status: "rejected" }]);
  });
  expect(settingsOf("zandorPlus")).toMatchObject(locked);
});

test.each([
  ["zandorPlus", "noctarin"],
  ["noctarin", "zandorPlus"],
])("what was left to do with %s does not spoil the tap of %s", async (left, id) => {
  const { tools, tap, spoil, nfcSdkRx } = phone();
  await tap(id, (tool) => tool.read());
  spoil(async (_command, exchange) => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    return exchange();
  });
  await tap(left, async (tool) => {
    const writings = Promise.allSettled([lock(tool), lock(tool), lock(tool)]);
    nfcSdkRx.endRequest();
    const next = firstValueFrom(nfcSdkRx.startRequest());
    tools.hold(id);
    await lock(await next);
    const lost = { status: "rejected", reason: ofKind("TransceiveError") };
    expect(await writings).toMatchObject([lost, lost, lost]);
  });
});

type Exchange = () => Promise<Uint8Array>;

/** The end of the second reply is missing. */
const cutShort = () => {
  let replies = 0;
  return async (command: number | undefined, exchange: Exchange) => {
    const answer = await exchange();
    const isCut = command === commands.readMessageLength && ++replies === 2;
    return isCut ? answer.map((byte, at) => byte - at) : answer;
  };
};

/** The tool's reply to the first message is repeated in place of the second one. */
const twice = () => {
  const first = new Map<number | undefined, Uint8Array>();
  return async (command: number | undefined, exchange: Exchange) => {
    const answer = await exchange();
    if (command !== commands.readMessageLength && command !== commands.readMessage) return answer;
    const earlier = first.get(command) ?? answer;
    first.set(command, earlier);
    return earlier;
  };
};

/** The reply to the second message arrives after the phone has given up. */
const late = () => {
  let mails = 0;
  return async (command: number | undefined, exchange: Exchange) => {
    if (command === commands.writeMessage) mails++;
    const answer = await exchange();
    const isAskedForReply = command === commands.readRegister && mails === 2;
    return isAskedForReply ? Uint8Array.of(0, mailboxBits.enabled) : answer;
  };
};

describe("a reply", () => {
  test.each([
    ["that is cut short", cutShort, "zandorPlus", "GeneralError"],
    ["that is cut short", cutShort, "noctarin", "GeneralError"],
    ["that comes twice", twice, "noctarin", "GeneralError"],
    // Older tools do not number their replies, so the setting itself must show what happened.
    ["that comes twice", twice, "zandorPlus", "done"],
    ["that comes too late", late, "zandorPlus", "done"],
    ["that comes too late", late, "noctarin", "done"],
  ])("%s", async (_fault, change, id, expected) => {
    const { tap, spoil, settingsOf } = phone();
    const mend = spoil(change());
    const end = await tap(id, lock).then(
      () => "done",
      (error: Error) => error.message,
    );
    expect(end).toBe(expected);
    // The tool has stored the setting, even if the phone can't know it.
    expect(settingsOf(id)).toMatchObject(locked);
    mend();
    await tap(id, (tool) => tool.write({ HMI_LOCK: { isHmiLocked: 0 } }));
    expect(settingsOf(id)).toMatchObject(unlocked);
  });
});

test.each<[string, (answer: Uint8Array) => Uint8Array]>([
  ["missing", () => noBytes],
  ["cut short", (answer) => answer.subarray(0, -1)],
  ["too long", (answer) => join(answer, Uint8Array.of(0))],
  ["a refusal", () => Uint8Array.of(1, 15)],
  ["full of zeros", (answer) => answer.map((flags, at) => (at === 0 ? flags : 0))],
])(
  "whichever answer is %s, no setting passes for done that the tool lacks",
  async (_name, spoilt) => {
    for (const id of ["zandorPlus", "noctarin"]) {
      let exchanges = Infinity;
      for (let spoiltOne = 0; spoiltOne < exchanges; spoiltOne++) {
        const { tap, spoil, settingsOf } = phone();
        let exchange = 0;
        const mend = spoil(async (_command, ask) => {
          const answer = await ask();
          return exchange++ === spoiltOne ? spoilt(answer) : answer;
        });
        const end = await tap(id, lock).then(
          () => settingsOf(id)?.HMI_LOCK,
          () => "failed",
        );
        expect(end).not.toMatchObject(unlocked.HMI_LOCK);
        if (exchange <= spoiltOne) exchanges = exchange;
        mend();
        await tap(id, lock);
      }
      expect(exchanges).toBeGreaterThan(10);
    }
  },
);
