const emoji = new RegExp(
  [
    "[\\uD83C-\\uD83E][\\uDC00-\\uDFFF][\\u200D\\uFE0F]?",
    // Keycaps
    "[\\d*#]\\uFE0F\\u20E3|[\\d#]\\u20E3",
    "[\\u203C-\\u3299]\\uFE0F\\u200D?",
    "[\\u2122-\\u2B55]",
    "[\\u303D\\u00A9\\u00AE\\u3030]",
  ].join("|"),
  "g",
);

/** The text without emoji and pictographs, which the back end's search cannot store. */
export function replaceEmoji(text: string): string {
  return text.replace(emoji, "");
}
