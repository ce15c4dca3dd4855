/** An iPhone keeps replies by itself, tokens among them, and hands them out again for a while. */
export const uncached: Readonly<Record<string, string>> = { "Cache-Control": "no-cache, no-store" };
