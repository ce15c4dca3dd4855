import { firstValueFrom, type Observable, timer } from "rxjs";
import { expect, test, vi } from "vitest";

import { createSdkRx } from "#/connectivity-module/shell/bluetooth/sdkRx";
import { ModeOfOperation } from "#/connectivity-module/state/tool/settingNumbers";
import { BTStateInvalid, PTBleSdkError } from "#/connectivity-module/vocabulary/errors";

import { desk } from "./desk";

/** The desk with the library's RxJS interface, after all its tools were found. */
async function nearTools() {
  const { tools, manager, during } = desk();
  const sdkRx = createSdkRx(manager);
  const found = new Map<string, string>();
  const scan = sdkRx.scan$.subscribe(({ toolName, id }) => found.set(toolName, id));
  await vi.advanceTimersByTimeAsync(500);
  scan.unsubscribe();
  const idOf = (desk: string) => {
    const name = tools.tools().find(({ id }) => id === desk)?.name ?? "";
    return found.get(name) ?? "";
  };
  const once = <Value>(stream$: Observable<Value>) => during(firstValueFrom(stream$));
  return { tools, sdkRx, idOf, once, during };
}

/** Everything that a stream has emitted so far. */
function heard<Value>(stream$: Observable<Value>) {
  const values: Value[] = [];
  const subscription = stream$.subscribe((value) => void values.push(value));
  return { values, subscription };
}

test("a tool is connected, heard, let in and set, and its lost link is told", async () => {
  const { tools, sdkRx, idOf, once, during } = await nearTools();
  const id = idOf("gravloSC");
  const [connected$, lost$] = sdkRx.connect(id);
  const lost = heard(lost$);
  const news = heard(sdkRx.attachEventListener(id));
  const alerts = heard(sdkRx.attachAlertListener(id));
  const other = heard(sdkRx.attachEventListener(idOf("quorlen")));
  expect(await once(connected$)).toMatchObject({ id, ptId: id, batteryLevel: 29, coinLow: false });

  // The tool identifies itself right after the handshake.
  await vi.advanceTimersByTimeAsync(100);
  expect(news.values).toContainEqual({ TOOL_SESSION_RESTRICTION_LEVEL: "HIGH" });
  expect(news.values[0]).toMatchObject({
    BATTERY_LEVEL: 29,
    POWERTRAIN_MODE_OF_OPERATION: ModeOfOperation.AUTO,
  });

  await expect(once(sdkRx.validateForLowRestriction(id, 7))).rejects.toThrow(
    "Validate access token failed",
  );
  await expect(once(sdkRx.requestForLowRestriction(id, 7))).rejects.toThrow(PTBleSdkError);
  const letIn = firstValueFrom(sdkRx.requestForLowRestriction(id, 7));
  await vi.advanceTimersByTimeAsync(2000);
  tools.press("gravloSC");
  expect(await during(letIn)).toBe("LOW");

  const written = { TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: 25 };
  expect(await once(sdkRx.writeCapabilities(id, written))).toEqual({
    TOOL_CONTROL_PANEL_AFTERGLOW_DURATION: expect.objectContaining({ value: 25 }) as unknown,
  });
  expect(Object.keys(await once(sdkRx.readCapabilities(id, []))).length).toBeGreaterThan(20);

  alerts.values.length = 0;
  tools.send("gravloSC", { alerts: ["BATTERY_EVENT_TEMP_WARNING"] });
  await once(timer(100));
  tools.send("gravloSC", { alerts: ["POWERTRAIN_EVENT_MOTOR_TEMP_ERROR"] });
  await once(timer(20_500));
  expect(alerts.values.map((map) => Object.keys(map))).toEqual([
    [
      "NOTIFICATION_MCU_EVENT_OVERALL_OK",
      "WARNING_BATTERY_EVENT_OVERALL",
      "WARNING_BATTERY_OVERHEATING",
      "NOTIFICATION_POWERTRAIN_EVENT_OVERALL_OK",
    ],
    // The change itself, and two repetitions.
    ...Array.from({ length: 3 }, () => [
      "NOTIFICATION_MCU_EVENT_OVERALL_OK",
      "NOTIFICATION_BATTERY_EVENT_OVERALL_OK",
      "ERROR_POWERTRAIN_EVENT_OVERALL",
      "ERROR_MOTOR_TEMPERATURE",
    ]),
  ]);

  tools.drop("gravloSC");
  expect(lost.values).toMatchObject([{ id }]);
  expect(other.values).toEqual([]);
  for (const { subscription } of [lost, news, alerts, other]) subscription.unsubscribe();
  await once(timer(100));
  expect(vi.getTimerCount()).toBe(0);
});

test("only tools that were found can be reached, and a scan ends with its failure", async () => {
  const { tools, sdkRx, once } = await nearTools();
  const [connected$] = sdkRx.connect("123");
  await expect(once(connected$)).rejects.toThrow("Tool 123 is not discovered yet");

  const failure = vi.fn<(error: unknown) => void>();
  sdkRx.scan$.subscribe({ error: failure });
  tools.radio(false);
  expect(failure).toHaveBeenCalledWith(new BTStateInvalid("PoweredOff"));
  expect(heard(sdkRx.stateChange$).values).toEqual(["PoweredOff"]);
  expect(tools.central.listenerCount).toBe(0);
});
