/** A path whose values are inserted as percent-encoded segments: path`/product/${code}`. */
export function path(fixed: TemplateStringsArray, ...values: (string | number)[]): string {
  return String.raw({ raw: fixed }, ...values.map(segment));
}

function segment(value: string | number): string {
  const text = String(value);
  // Addresses are normalised before they are sent, and "..", even encoded, would remove the segment before it.
  return /^\.\.?$/.test(text) ? text.replaceAll(".", "%252E") : encodeURIComponent(text);
}

/** A query string with its "?"; values that are undefined are left out, as in JSON. */
export function query(values: object): string {
  const pairs = Object.entries(values as Record<string, unknown>)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return pairs.length > 0 ? `?${pairs.join("&")}` : "";
}
