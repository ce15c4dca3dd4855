import { merge, type Observable } from "rxjs";

/** Combines several flows into one. They receive each action in this order. */
export const combineFlows =
  <Handed extends readonly unknown[], Sent>(
    ...flows: ReadonlyArray<(...handed: Handed) => Observable<Sent>>
  ) =>
  (...handed: Handed): Observable<Sent> =>
    merge(...flows.map((flow) => flow(...handed)));
