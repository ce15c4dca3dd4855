/** Android only rejects a photo while the camera is interrupted, which does no harm. */
export const watchCamera = (_changed: (runs: boolean) => void) => () => {};
