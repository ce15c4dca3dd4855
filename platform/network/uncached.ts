/**
 * Headers for a request whose reply must be today's. Android keeps no replies, and a browser only those that their server
 * lets it keep.
 */
export const uncached: Readonly<Record<string, string>> = {};
