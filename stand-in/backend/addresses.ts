/** The identity pages keep cookies and storage of their own, so they lie on the other host name. */
export function identityOriginFor(url: string): string {
  const { protocol, hostname, port } = new URL(url);
  const other = { "127.0.0.1": "localhost", localhost: "127.0.0.1" }[hostname] ?? hostname;
  return `${protocol}//${other}${port && `:${port}`}`;
}

/**
 * Records name pictures and pages by their path, several joined by "," or within a JSON text; the app needs whole
 * addresses.
 */
const homes = [
  [/(?<=^|[,"])(?=\/(?:pictures|files)\/)/g, (appUrl: string) => new URL(appUrl).origin],
  [/^(?=\/site\/)/, identityOriginFor],
] as const;

/** The JSON text of a record, for an app that reaches this server by `appUrl`. */
export const jsonFor = (appUrl: string, record: unknown): string =>
  JSON.stringify(record, (_name, value: unknown) =>
    typeof value === "string"
      ? homes.reduce((text, [start, home]) => text.replace(start, home(appUrl)), value)
      : value,
  );
