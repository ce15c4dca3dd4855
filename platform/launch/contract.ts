/** How this copy of the app was built or started. */
export interface Launch {
  edition: "china" | "global";
  env: "prod" | "uat" | "dev" | "local";
  /** Smart tools without a radio take the place of the phone's Bluetooth, but never in "prod". */
  simulatedTools: boolean;
  /** Address of the back end's stand-in, which all addresses lead to until a deployment sets its own. */
  backend: string;
}

export const editions = ["china", "global"] as const;
export const environmentNames = ["prod", "uat", "dev", "local"] as const;

/** Settings come from outside, so a value that is none of the known ones counts as not given. */
export function launchFrom(
  { edition, env, simulatedTools }: { readonly [Name in keyof Launch]?: unknown },
  backend: string,
): Launch {
  return {
    edition: editions.find((known) => known === edition) ?? "china",
    env: environmentNames.find((known) => known === env) ?? "prod",
    simulatedTools: String(simulatedTools) === "true",
    backend,
  };
}
