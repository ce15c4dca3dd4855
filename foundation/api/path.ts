/** A path with its values put in as percent-encoded segments: path`/product/${code}`. */
export function path(fixed: TemplateStringsArray, ...values: (string | number)[]): string {
  return String.raw({ raw: fixed }, ...values.map(segment));
}

function segment(value: string | number): string {
  const text = String(value);
  // Addresses are tidied before they are sent, and "..", encoded or not, would take away the segment before it.
  return /^\.\.?$/.test(text) ? text.replaceAll(".", "%252E") : encodeURIComponent(text);
}

/** A query text behind its "?"; a value that is not set is left out, as JSON does it. */
export function query(values: object): string {
  const pairs = Object.entries(values as Record<string, unknown>)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return pairs.length > 0 ? `?${pairs.join("&")}` : "";
}
