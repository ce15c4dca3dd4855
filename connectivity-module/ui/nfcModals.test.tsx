// @vitest-environment happy-dom
import { cleanup, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { createStore } from "redux";
import { afterEach, expect, test, vi } from "vitest";

import { OverlayHost } from "#/common/overlays/layers";
import { nfcReader, plugInNfc } from "#/platform/nfc";

import { nfcActions } from "../state/nfc/nfc";
import { rootReducer } from "../state/rootReducer";
import { NFCEnableModal, NFCTapModal } from "./nfcModals";

vi.mock("./modalPicture", () => ({ ModalFilm: () => null, ModalPicture: () => null }));

afterEach(cleanup);

const { nfcStatusCheckSuccessful, nfcTapStart, displayNFCEnabledModal } = nfcActions;
const on = nfcStatusCheckSuccessful({ supported: true, enabled: true });
const off = nfcStatusCheckSuccessful({ supported: true, enabled: false });

test.each([
  ["a tap", [on, nfcTapStart()], "Ready to Scan"],
  ["a radio that is off", [off, displayNFCEnabledModal()], "Enable NFC Functionality!"],
])("the app leads through %s only where the phone has no sheet for it", (_name, actions, title) => {
  const store = createStore(rootReducer);
  actions.forEach(store.dispatch);
  const without = nfcReader();
  for (const hasSheet of [false, true]) {
    plugInNfc({ ...without, hasSheet });
    render(
      <Provider store={store}>
        <NFCEnableModal />
        <NFCTapModal />
        <OverlayHost />
      </Provider>,
    );
    expect(screen.queryByText(title) !== null).toBe(!hasSheet);
    cleanup();
  }
  plugInNfc(without);
});
