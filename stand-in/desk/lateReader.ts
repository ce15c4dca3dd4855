import type { NfcReader } from "#/platform/nfc/contract";

/** Forwards all calls, in their order, to a reader that loads with the first one. */
export const lateReader = (reader: () => Promise<NfcReader>): NfcReader => ({
  // Doesn't load the reader: the app calls this long before anybody needs NFC, and the reader is large.
  start: () => Promise.resolve(),
  isSupported: async () => (await reader()).isSupported(),
  isEnabled: async () => (await reader()).isEnabled(),
  requestTechnology: async (...wanted) => (await reader()).requestTechnology(...wanted),
  setAlertText: async (text) => (await reader()).setAlertText(text),
  invalidate: async (message) => (await reader()).invalidate(message),
  getTag: async () => (await reader()).getTag(),
  cancelRequest: async () => (await reader()).cancelRequest(),
  transceive: async (...frame) => (await reader()).transceive(...frame),
});
