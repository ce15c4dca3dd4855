/** Hides what only screen readers tell. They would skip it if it had no size. */
export const unseen = { position: "absolute", width: 1, height: 1, overflow: "hidden" } as const;
