/** An iPhone caches replies on its own, tokens among them, and reuses them for a while. */
export const uncached: Readonly<Record<string, string>> = { "Cache-Control": "no-cache, no-store" };
