/** A name or number of which only the ends can be read: "Vi*******ah". */
export function masked(text: string | null | undefined, kept: number): string {
  const signs = Array.from(text ?? "");
  const { length } = signs;
  if (length < 2) return signs.join("");
  if (length === 2) return `${signs[0]}*`;
  const ends = length > 2 * kept ? kept : 1;
  return [...signs.slice(0, ends), "*".repeat(length - 2 * ends), ...signs.slice(-ends)].join("");
}
