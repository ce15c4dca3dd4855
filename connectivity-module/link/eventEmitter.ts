import { Logger } from "./logger";

type Listener<Payload extends unknown[]> = (...payload: Payload) => void;

/** `Events` names each event with what it carries. */
export class EventEmitter<Events extends { [Name in keyof Events]: unknown[] }> {
  private readonly listeners: { [Name in keyof Events]?: Set<Listener<Events[Name]>> } = {};

  on<Name extends keyof Events>(event: Name, listener: Listener<Events[Name]>): void {
    (this.listeners[event] ??= new Set()).add(listener);
  }

  off<Name extends keyof Events>(event: Name, listener: Listener<Events[Name]>): void {
    this.listeners[event]?.delete(listener);
  }

  /** Without a listener: every listener of the event. */
  removeListener<Name extends keyof Events>(event: Name, listener?: Listener<Events[Name]>): void {
    if (listener) this.off(event, listener);
    else delete this.listeners[event];
  }

  emit<Name extends keyof Events>(event: Name, ...payload: Events[Name]): void {
    // A copy, because a listener may take itself off while it is called.
    for (const listener of new Set(this.listeners[event])) {
      try {
        listener(...payload);
      } catch (error) {
        // A failing listener must not stop the other listeners or the caller.
        Logger.error(`A listener of ${String(event)} has failed`, error);
      }
    }
  }
}
