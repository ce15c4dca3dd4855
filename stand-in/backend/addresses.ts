/** The identity pages have cookies and storage of their own, so they use the other host name. */
export function identityOriginFor(url: string): string {
  const { protocol, hostname, port } = new URL(url);
  const other = { "127.0.0.1": "localhost", localhost: "127.0.0.1" }[hostname] ?? hostname;
  return `${protocol}//${other}${port && `:${port}`}`;
}

/**
 * Records refer to pictures and pages by path, several joined by "," or inside a JSON text; the app needs full
 * addresses.
 */
const homes = [
  [/(?<=^|[,"])(?=\/(?:pictures|files)\/)/g, (appUrl: string) => new URL(appUrl).origin],
  [/^(?=\/site\/)/, identityOriginFor],
] as const;

/** A record as JSON, with addresses for an app that reaches this server at `appUrl`. */
export const jsonFor = (appUrl: string, record: unknown): string =>
  JSON.stringify(record, (_name, value: unknown) =>
    typeof value === "string"
      ? homes.reduce((text, [start, home]) => text.replace(start, home(appUrl)), value)
      : value,
  );
