import { expect, test, vi } from "vitest";

import { toHex } from "#/connectivity-module/link/hex";
import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { commands } from "#/connectivity-module/nfc/drivers/st25dvCommands";
import { makerSettings } from "#/connectivity-module/nfc/makerSettings";

import { phone } from "./phone";

test("logs contain no keys, no proof of a handshake and no contents of damaged answers", async () => {
  const { tap, spoil, wire } = phone();
  const lines: unknown[] = [];
  for (const method of ["debug", "info", "warn", "error"] as const)
    vi.spyOn(console, method).mockImplementation((...line) => void lines.push(line));
  setLogLevel(LogLevel.Debug);

  for (const id of ["zandorPlus", "lurit"])
    await tap(id, (session) => session.write("HMI_LOCK", { isHmiLocked: 1 }));
  const cutAnswers: string[] = [];
  spoil(async (command, exchange) => {
    const answer = await exchange();
    if (command !== commands.readBlocks) return answer;
    cutAnswers.push(toHex(answer.subarray(0, -1)));
    return answer.subarray(0, -1);
  });
  await expect(tap("noctarin", (session) => session.read())).rejects.toThrow("TransceiveError");

  const { production, test: ofTest } = makerSettings.handshakeKeys;
  const keys = [production, ofTest].flatMap((pair) => Object.values(pair));
  const proofs = wire.entries.flatMap(
    ({ meaning }) => /"plainText":"(\w+)"/.exec(meaning)?.[1] ?? [],
  );
  expect(proofs).toHaveLength(2);
  const log = JSON.stringify(lines, (_name, value: unknown) =>
    value instanceof Error ? { text: value.message, cause: value.cause } : value,
  );
  expect(log).toContain("The tag answered");
  for (const secret of [...keys, ...proofs, ...cutAnswers]) expect(log).not.toContain(secret);
});
