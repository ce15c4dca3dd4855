import { NfcError, type NfcReader, withoutSheet } from "./contract";

/** Browsers have no NFC that could reach the tools. */
const noReader: NfcReader = {
  ...withoutSheet,
  start: () => Promise.reject(new Error("There is no NFC reader.")),
  isSupported: () => Promise.resolve(false),
  isEnabled: () => Promise.resolve(false),
  requestTechnology: () => Promise.reject(new NfcError("RadioDisabled")),
  getTag: () => Promise.resolve(undefined),
  cancelRequest: () => Promise.resolve(),
  transceive: () => Promise.reject(new NfcError("TransceiveError")),
};

let reader = noReader;

/** The browser's entry file plugs in a reader that reaches tools. */
export function plugInNfc(plugged: NfcReader): void {
  reader = plugged;
}

export function nfcReader(): NfcReader {
  return reader;
}
