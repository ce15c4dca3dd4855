import type { NfcReader } from "#/platform/nfc/contract";

/** Passes everything on to a reader that loads when it is first asked, in the order in which it was asked. */
export const lateReader = (reader: () => Promise<NfcReader>): NfcReader => ({
  // The app starts it long before anybody needs it, and it is large.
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
