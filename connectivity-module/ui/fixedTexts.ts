/** What the module says in English, whatever the member's language. */
export const fixedTexts = {
  /** Read out for the arrow of the title bar. */
  back: "Back",
} as const;
