import { ignoreElements, Observable, share, type Subscriber, tap } from "rxjs";

import type { ModuleAction } from "../rootState";

type Type = ModuleAction["type"];
export type ActionOfType<Name extends Type> = Extract<ModuleAction, { type: Name }>;

interface Receiver {
  readonly subscriber: Subscriber<ModuleAction>;
  /** If missing, the subscriber gets all types. */
  readonly types?: readonly Type[];
}

/**
 * One stream of actions for many flows. Each action goes only to the subscribers for its type, in the order of their
 * subscriptions. With a hundred flows, a filter in each of them would take more time than their actual work.
 */
export class ActionStream extends Observable<ModuleAction> {
  private readonly receivers = new Set<Receiver>();
  /** A cache, filled at the first action of each type and cleared when a subscriber comes or goes. */
  private readonly receiversByType = new Map<Type, readonly Receiver[]>();
  private readonly delivery$: Observable<never>;

  constructor(source$: Observable<ModuleAction>) {
    super((subscriber) => this.deliverTo({ subscriber }));
    this.delivery$ = source$.pipe(
      tap((action) => {
        for (const { subscriber } of this.receiversOf(action.type)) subscriber.next(action);
      }),
      ignoreElements(),
      share(),
    );
  }

  ofType<Name extends Type>(types: readonly Name[]): Observable<ActionOfType<Name>> {
    return new Observable((subscriber) => this.deliverTo({ subscriber, types }));
  }

  private deliverTo(receiver: Receiver) {
    this.receivers.add(receiver);
    this.receiversByType.clear();
    receiver.subscriber.add(() => {
      this.receivers.delete(receiver);
      this.receiversByType.clear();
    });
    return this.delivery$.subscribe(receiver.subscriber);
  }

  private receiversOf(type: Type): readonly Receiver[] {
    const known = this.receiversByType.get(type);
    if (known) return known;
    const found = [...this.receivers].filter(({ types }) => !types || types.includes(type));
    this.receiversByType.set(type, found);
    return found;
  }
}
