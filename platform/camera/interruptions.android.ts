/** Android refuses a photo while the camera rests, and no harm is done. */
export const watchCamera = (_changed: (runs: boolean) => void) => () => {};
