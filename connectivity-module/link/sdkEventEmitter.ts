import type { SDKEvents } from "../vocabulary/sdkEvents";
import { Logger } from "./logger";

type Listener<Name extends keyof SDKEvents> = (...payload: SDKEvents[Name]) => void;
type Listeners = { [Name in keyof SDKEvents]?: Set<Listener<Name>> };

/** The one emitter that scanner, tools, store and host share. */
export class SDKEventEmitter {
  private readonly listeners: Listeners = {};

  on<Name extends keyof SDKEvents>(event: Name, listener: Listener<Name>): void {
    const heard: Set<Listener<Name>> = this.listeners[event] ?? new Set();
    heard.add(listener);
    (this.listeners as Record<Name, Set<Listener<Name>>>)[event] = heard;
  }

  off<Name extends keyof SDKEvents>(event: Name, listener: Listener<Name>): void {
    this.listeners[event]?.delete(listener);
  }

  /** Without a listener: every listener of the event. */
  removeListener<Name extends keyof SDKEvents>(event: Name, listener?: Listener<Name>): void {
    if (listener) this.off(event, listener);
    else delete this.listeners[event];
  }

  emit<Name extends keyof SDKEvents>(event: Name, ...payload: SDKEvents[Name]): void {
    // A copy, because a listener may take itself off while it is called.
    for (const listener of new Set(this.listeners[event])) {
      try {
        listener(...payload);
      } catch (error) {
        // What the tool has told or done stands, whatever a listener makes of it.
        Logger.error(`A listener of ${event} has failed`, error);
      }
    }
  }
}
