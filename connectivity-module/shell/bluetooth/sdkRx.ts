import { map, Observable, ReplaySubject } from "rxjs";

import { Logger } from "../../link/logger";
import { outcomeOf } from "../../link/outcomeOf";
import { OperationPriority, PTBleSdkError, type PtBleManager } from "../../sdk";
import type { SdkRx } from "../../state/sdkRx";
import type { CapabilityName } from "../../vocabulary/capabilities";
import type { SDKEvents } from "../../vocabulary/sdkEvents";
import type { BleState, OperationOptions, ToolRecord } from "../../vocabulary/tools";
import { capabilitiesOf, toPowerToolData } from "./powerToolData";
import { currentAlerts, followedValues } from "./toolNews";

/** How long somebody has to press the tool's button. */
const pressWithinMs = 10_000;

/** Wraps the Bluetooth library in observables, for the module's flows. */
export function createSdkRx(manager: PtBleManager): SdkRx {
  const { eventEmitter } = manager;
  /** The ids that the phone gave to the tools that scans have found, by `ptId`. */
  const deviceIds = new Map<string, string>();

  const eventsOf = <Name extends "TOOL_DISCONNECTED" | "CAPABILITIES_UPDATED">(
    name: Name,
    id: string,
  ) =>
    new Observable<SDKEvents[Name]>((subscriber) => {
      const tell = (...event: SDKEvents[Name]) => {
        if (event[0].additionalInfo.ptId === id) subscriber.next(event);
      };
      eventEmitter.on(name, tell);
      return () => {
        eventEmitter.off(name, tell);
      };
    });

  // The library reports the state once and then only its changes. Late subscribers get the last one replayed.
  const state$ = new ReplaySubject<BleState>(1);
  eventEmitter.on("BLE_STATE_CHANGED", (state) => {
    state$.next(state);
  });

  const operate = <Result>(id: string, work: (tool: { id: string }) => Promise<Result>) => {
    const deviceId = deviceIds.get(id);
    return outcomeOf(
      deviceId === undefined
        ? Promise.reject<Result>(new PTBleSdkError(`Tool ${id} is not discovered yet`))
        : work({ id: deviceId }),
    );
  };

  const readCapability: SdkRx["readCapability"] = (id, name, options) =>
    operate(id, async (tool) =>
      capabilitiesOf(await manager.readCapability(tool, name, options), [name]),
    );
  const readCapabilities: SdkRx["readCapabilities"] = (id, names, options) =>
    operate(id, async (tool) => {
      const read = await manager.readCapabilities(tool, [...names], options);
      return capabilitiesOf(read, names.length > 0 ? names : [...read.capabilities.keys()]);
    });

  const askForAccess =
    (
      name: "TOOL_ACCESS_TOKEN_ADD" | "TOOL_ACCESS_TOKEN_VALIDATE",
      refusal: string,
      options?: OperationOptions,
    ) =>
    (id: string, accessToken: number) =>
      operate(id, async (tool) => {
        Logger.debug(`${name} of ${id}`);
        const answer = capabilitiesOf(
          await manager.writeCapability(tool, name, accessToken, {
            ...options,
            priority: OperationPriority.High,
          }),
          ["TOOL_ACCESS_TOKEN_VALIDATION_STATUS", "TOOL_SESSION_RESTRICTION_LEVEL"],
        );
        if (!answer.TOOL_ACCESS_TOKEN_VALIDATION_STATUS?.value) throw new PTBleSdkError(refusal);
        return answer.TOOL_SESSION_RESTRICTION_LEVEL?.value ?? "MEDIUM";
      });

  /** Commands are written like settings, but the value does not matter. */
  const execute = (name: CapabilityName) => (id: string, accessToken: number) =>
    operate(id, async (tool) => {
      await manager.writeCapability(tool, name, accessToken);
      return undefined;
    });

  return {
    scan$: new Observable((subscriber) => {
      const report = (tool: ToolRecord) => {
        const data = toPowerToolData(tool);
        deviceIds.set(data.id, tool.id);
        subscriber.next(data);
      };
      const failed = (error: unknown) => {
        subscriber.error(error);
      };
      eventEmitter.on("TOOL_DISCOVERED", report);
      eventEmitter.on("DISCOVERY_ERROR", failed);
      manager.startDiscoverTools();
      return () => {
        manager.stopDiscoverTools();
        eventEmitter.off("TOOL_DISCOVERED", report);
        eventEmitter.off("DISCOVERY_ERROR", failed);
      };
    }),
    stateChange$: state$,

    connect: (id) => [
      operate(id, async (tool) => toPowerToolData(await manager.connect(tool))),
      eventsOf("TOOL_DISCONNECTED", id).pipe(map(([tool]) => toPowerToolData(tool))),
    ],
    disconnect: (id) =>
      operate(id, async (tool) => {
        await manager.disconnect(tool);
        return undefined;
      }),

    readCapability,
    readCapabilities,
    readDataLog: readCapability,
    readDataLogs: readCapabilities,
    writeCapabilities: (id, values, options) =>
      operate(id, async (tool) =>
        capabilitiesOf(
          // A copy, because the library removes from it what the phone does itself.
          await manager.writeCapabilities(tool, { ...values }, options),
          Object.keys(values) as CapabilityName[],
        ),
      ),

    requestForLowRestriction: askForAccess("TOOL_ACCESS_TOKEN_ADD", "Add access token failed", {
      timeout: pressWithinMs,
    }),
    validateForLowRestriction: askForAccess(
      "TOOL_ACCESS_TOKEN_VALIDATE",
      "Validate access token failed",
    ),
    resetToFactoryMode: execute("TOOL_RESTORE_FACTORY_SETTING"),
    resetReminderCurrentValue: execute("TOOL_MAINTENANCE_REMINDER_RESET"),
    resetRestReminder: execute("TOOL_REST_REMINDER_RESET"),
    resetELVReminder: execute("TOOL_ELV_REMINDER_RESET"),
    switchToFavoriteMode: execute("POWERTRAIN_MODE_OF_OPERATION_FAVORITE"),

    attachEventListener: (id) => followedValues(eventsOf("CAPABILITIES_UPDATED", id)),
    attachAlertListener: (id) => currentAlerts(eventsOf("CAPABILITIES_UPDATED", id)),

    switchBLEAdapterState() {},
  };
}
