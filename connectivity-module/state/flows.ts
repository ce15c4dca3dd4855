import { merge } from "rxjs";

import type { Flow } from "./rootState";

/** Several flows as one. They see each action in this order. */
export const combineFlows =
  (...flows: readonly Flow[]): Flow =>
  (...handed) =>
    merge(...flows.map((flow) => flow(...handed)));

/** Everything that reacts to the store's actions. A new flow joins here. */
export const allFlows = combineFlows();
