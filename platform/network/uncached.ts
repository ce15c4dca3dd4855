/**
 * Headers for a request that must not be answered from a cache. Android caches no replies, and browsers only what the
 * server allows.
 */
export const uncached: Readonly<Record<string, string>> = {};
