/** How a page is opened; the type says with what. */
export interface RouteDefinition<Params> {
  readonly needsParams: boolean;
  /** Never set: it only carries the type. */
  readonly type?: (params: Params) => Params;
}

/** A page that cannot be opened without these parameters. */
export const requiredParams = <Params extends object>(): RouteDefinition<Params> => ({
  needsParams: true,
});

/** A page that can be opened with these parameters or by its name alone. */
export const optionalParams = <Params extends object>(): RouteDefinition<Params | undefined> => ({
  needsParams: false,
});

export const noParams: RouteDefinition<undefined> = { needsParams: false };

/** Route name → parameters, out of a table of openings. */
export type ParamsOf<Table> = {
  [Name in keyof Table]: Table[Name] extends RouteDefinition<infer Params> ? Params : never;
};

/** The routes that can be opened by their name alone. */
export type PlainRouteOf<Routes> = {
  [Name in keyof Routes]: undefined extends Routes[Name] ? Name : never;
}[keyof Routes];

/**
 * What has to follow a route's name in a call. The compiler takes a misspelt name for all names at once, and must then
 * complain about the name, not about missing parameters.
 */
export type RestOf<Routes, Name extends keyof Routes, All = keyof Routes> = [Name] extends [
  PlainRouteOf<Routes>,
]
  ? [params?: Routes[Name]]
  : [All] extends [Name]
    ? [params?: Routes[Name]]
    : [params: Routes[Name]];

/** A page to open, together with its parameters. */
export type DestinationOf<Routes> = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? { name: Name; params?: Routes[Name] }
    : { name: Name; params: Routes[Name] };
}[keyof Routes];
