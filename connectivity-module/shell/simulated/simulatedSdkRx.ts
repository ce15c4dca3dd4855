import {
  BehaviorSubject,
  defer,
  filter,
  firstValueFrom,
  interval,
  map,
  merge,
  NEVER,
  shareReplay,
  Subject,
  take,
  takeUntil,
  tap,
  timer,
} from "rxjs";

import { Logger } from "../../link/logger";
import { outcomeOf } from "../../link/outcomeOf";
import type { SdkRx } from "../../state/sdkRx";
import type { PowerToolData } from "../../state/tool/record";
import type { CapabilityName } from "../../vocabulary/capabilities";
import type { RestrictionLevel } from "../../vocabulary/capabilityValues";
import { errors, PTBleSdkError, PTBleSdkTimeout } from "../../vocabulary/errors";
import type { BleState } from "../../vocabulary/tools";
import { capabilitiesOf } from "../bluetooth/powerToolData";
import { between, oneOf } from "./random";
import { refusal, type SimulatedTool } from "./simulatedTool";
import { simulatedTools } from "./simulatedTools";

interface Link {
  tool: SimulatedTool;
  restriction: RestrictionLevel;
  ended$: Subject<void>;
}

/** How the error message ends when the tool is not connected, by what was tried. */
const advice = {
  disconnect: "so unable to disconnect, please provide a valid device id.",
  hear: "please try again.",
  read: "so unable to read the feature data, please connect first.",
  execute: "so unable to request for permission, please connect first.",
  write: "so unable to write the feature data, please connect first.",
};

const wait = (ms: number) => firstValueFrom(timer(ms));

/** Replaces the Bluetooth library where there is no Bluetooth, or no tool at hand. */
export function createSimulatedSdkRx(): SdkRx {
  const tools = simulatedTools();
  const links = new Map<string, Link>();
  const lost$ = new Subject<PowerToolData>();
  const state$ = new BehaviorSubject<BleState>("PoweredOn");

  const linkTo = (id: string, purpose: keyof typeof advice): Link => {
    const link = links.get(id);
    if (link) return link;
    throw new PTBleSdkError(`The provided device identifier is not connected, ${advice[purpose]}`);
  };
  /** Starts at once, without waiting for a subscriber. */
  const during = <Result>(
    id: string,
    purpose: keyof typeof advice,
    work: (link: Link) => Result | Promise<Result>,
  ) => outcomeOf((async () => work(linkTo(id, purpose)))());

  async function connect(id: string): Promise<PowerToolData> {
    const tool = tools.find(({ data }) => data.id === id);
    if (!tool) {
      await wait(2000);
      throw new PTBleSdkError(
        "The provided device identifier is not connectable, please try again.",
      );
    }
    if (tool.data.isConnectedToMobileClient)
      throw new PTBleSdkError(
        "The provided device identifier is not connected by others, please try later.",
      );
    await wait(1000);
    if (!links.has(id)) links.set(id, { tool, restriction: "MEDIUM", ended$: new Subject() });
    return tool.data;
  }

  const read = (id: string, names: readonly CapabilityName[]) =>
    during(id, "read", async ({ tool }) => {
      tool.checkSettings();
      const capabilities = tool.read(names);
      await wait(1500);
      return capabilitiesOf({ capabilities }, names.length > 0 ? names : [...capabilities.keys()]);
    });

  /** Commands that a tool accepts only from an authorised phone. */
  const execute = (work: (link: Link) => void) => (id: string) =>
    during(id, "execute", (link) => {
      if (link.restriction !== "LOW") throw refusal(errors.unauthorized);
      work(link);
      return undefined;
    });
  const nothing = () => {};

  return {
    scan$: defer(() =>
      interval(between(500, 2000)).pipe(
        map(() => {
          if (state$.value !== "PoweredOn")
            throw new PTBleSdkError(
              "Your cellphone bluetooth adapter is disabled. Please enable it before scanning.",
            );
          return { ...oneOf(tools).data, rssi: -between(1, 100) };
        }),
      ),
    ),
    stateChange$: state$,
    switchBLEAdapterState(toOn) {
      if (!toOn) {
        const cut = [...links.values()];
        links.clear();
        for (const { tool, ended$ } of cut) {
          ended$.next();
          lost$.next(tool.data);
        }
      }
      state$.next(toOn ? "PoweredOn" : "PoweredOff");
    },

    connect: (id) => [outcomeOf(connect(id)), lost$.pipe(filter((tool) => tool.id === id))],
    disconnect: (id) =>
      during(id, "disconnect", ({ ended$ }) => {
        ended$.next();
        links.delete(id);
        return undefined;
      }),

    readCapability: (id, name) => read(id, [name]),
    readCapabilities: read,
    readDataLog: (id, name) => read(id, [name]),
    readDataLogs: read,
    writeCapabilities(id, values) {
      Logger.debug("mock writeCapabilities", values);
      return during(id, "write", ({ tool, restriction }) => {
        tool.checkSettings();
        if (restriction !== "LOW") throw refusal(errors.unauthorized);
        tool.write(values);
        return capabilitiesOf(
          { capabilities: tool.read([]) },
          Object.keys(values) as CapabilityName[],
        );
      });
    },

    requestForLowRestriction: (id, _accessToken, press$) =>
      during(id, "execute", (link) => {
        const letIn$ = (press$ ?? NEVER).pipe(
          take(1),
          map((): RestrictionLevel => "LOW"),
          tap((restriction) => {
            link.restriction = restriction;
          }),
          // Stays subscribed after the timeout, so that a late press still authorises the phone.
          shareReplay(1),
        );
        const late$ = timer(10_000).pipe(
          map(() => {
            throw new PTBleSdkTimeout("auth timed out");
          }),
        );
        return firstValueFrom(merge(letIn$, late$));
      }),
    /** Simulated tools accept every token. */
    validateForLowRestriction: (id) =>
      during(id, "execute", (link) => {
        link.restriction = "LOW";
        return link.restriction;
      }),
    resetToFactoryMode: execute((link) => {
      link.tool.resetToFactory();
      link.restriction = "MEDIUM";
    }),
    resetReminderCurrentValue: execute(({ tool }) => {
      tool.resetMaintenance();
    }),
    resetRestReminder: execute(nothing),
    resetELVReminder: execute(nothing),
    switchToFavoriteMode: execute(nothing),

    attachEventListener: (id) =>
      defer(() => {
        const link = linkTo(id, "hear");
        return merge(
          interval(30_000).pipe(map(() => ({ BATTERY_LEVEL: link.tool.discharge() }))),
          interval(1000).pipe(map(() => ({ TOOL_SESSION_RESTRICTION_LEVEL: link.restriction }))),
        ).pipe(takeUntil(link.ended$));
      }),
    attachAlertListener: (id) =>
      defer(() => {
        const { tool, ended$ } = linkTo(id, "hear");
        return interval(5000).pipe(
          map(() => tool.raiseAlerts()),
          takeUntil(ended$),
        );
      }),
  };
}
