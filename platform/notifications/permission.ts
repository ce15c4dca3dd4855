import * as Phone from "expo-notifications";

let open: Promise<boolean> | undefined;

/**
 * Resolves with whether the member allows notifications. Messages and the app's own notifications both ask at the start,
 * and Android would put a second request to the member right after they have refused the first.
 */
export const requestPermission = (): Promise<boolean> =>
  (open ??= Phone.requestPermissionsAsync()
    .then(({ granted }) => granted)
    .finally(() => {
      open = undefined;
    }));
