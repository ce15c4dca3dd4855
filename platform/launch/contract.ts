/** How this copy of the app was built or started. */
export interface Launch {
  edition: "china" | "global";
  env: "prod" | "uat" | "dev" | "local";
  /** Replaces the phone's Bluetooth by simulated smart tools, but never in "prod". */
  simulatedTools: boolean;
  /** The address of the back end's stand-in, which is used for every server until a deployment sets its own. */
  backend: string;
}

export const editions = ["china", "global"] as const;
export const environmentNames = ["prod", "uat", "dev", "local"] as const;

/** The settings come from outside, so unknown values are treated as missing. */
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
