import { applyMiddleware, legacy_createStore as createStore } from "redux";
import { createEpicMiddleware } from "redux-observable";

import type { Environment } from "./environment";
import { allFlows } from "./flows";
import { restartOnFailure } from "./rootFlow";
import { rootReducer } from "./rootReducer";
import type { ConnectivityRootState, Flow, ModuleAction } from "./rootState";

/** Creates the store and starts its flows. */
export function createModuleStore(environment: Environment, flows: Flow = allFlows) {
  const middleware = createEpicMiddleware<
    ModuleAction,
    ModuleAction,
    ConnectivityRootState,
    Environment
  >({ dependencies: environment });
  const store = createStore(rootReducer, applyMiddleware(middleware));
  middleware.run(restartOnFailure(flows));
  return store;
}
