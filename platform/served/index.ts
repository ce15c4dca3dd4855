/** The address of a large file that the browser loads only when needed; they are copied from their packages. */
export const servedFile = (name: string): string =>
  `${process.env.EXPO_BASE_URL ?? ""}/served/${name}`;
