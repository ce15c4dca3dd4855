import { firstValueFrom } from "rxjs";
import { onTestFinished, vi } from "vitest";

import { LogLevel, setLogLevel } from "#/connectivity-module/link/logger";
import { createNfcSdkRx, type TagSession } from "#/connectivity-module/nfc";
import { PTNfcManager } from "#/connectivity-module/nfc/session/ptNfcManager";
import { NfcTools } from "#/stand-in/tools/nfcTools";
import { WireLog } from "#/stand-in/tools/wireLog";

import { during } from "../during";

/** A phone that runs the library, with the NFC tools of the desk beside it. */
export function phone({ supportEmulator = false } = {}) {
  vi.useFakeTimers();
  // Most of these tests provoke failures, which would flood the log.
  setLogLevel(LogLevel.Off);
  onTestFinished(() => void vi.useRealTimers());
  const wire = new WireLog();
  const tools = new NfcTools(wire);
  const { reader } = tools;
  const nfcSdkRx = createNfcSdkRx(
    PTNfcManager({ tech: "dynamic", supportEmulator: () => supportEmulator, reader: () => reader }),
  );

  /** Holds the tool to the phone until `work` is done. */
  const tap = <Result>(id: string, work: (session: TagSession) => Promise<Result>) => {
    const held = async () => {
      const request = firstValueFrom(nfcSdkRx.startRequest());
      tools.hold(id);
      try {
        return await work(await request);
      } finally {
        // Not awaited, as in the app.
        nfcSdkRx.endRequest();
        tools.takeAway();
      }
    };
    return during(held());
  };

  /** Lets a test tamper with the exchanges. `command` is one of the chip's. */
  const spoil = (
    change: (
      command: number | undefined,
      exchange: () => Promise<Uint8Array>,
    ) => Promise<Uint8Array>,
  ) => {
    const transceive = reader.transceive.bind(reader);
    const spy = vi
      .spyOn(reader, "transceive")
      .mockImplementation((technology, frame) =>
        change(frame[1], () => transceive(technology, frame)),
      );
    return () => spy.mockRestore();
  };

  const settingsOf = (id: string) => tools.tools().find((tool) => tool.id === id)?.settings;
  return { tools, wire, nfcSdkRx, tap, spoil, settingsOf };
}
