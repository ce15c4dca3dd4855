import { action } from "./action";
import { sliceReducer } from "./reducers";
import type { ConnectivityRootState } from "./rootState";

/** Prompts that the member has hidden for good. */
export interface SharedState {
  /** Tools that switch to high altitude without asking. */
  highAltitudeModeModalKeyList?: readonly string[];
  isNFCAreaPromptHidden?: boolean;
}

export const sharedActions = {
  /** `modalKey`: the tool's id. */
  updateHighAltitudeModeModalKeyList: (modalKey: string) =>
    action("UPDATE_HIGH_ALTITUDE_MODE_MODAL_KEY_LIST", { modalKey }),
  hiddenNFCAreaPrompt: () => action("HIDDEN_NFC_AREA_PROMPT"),
};

export const sharedReducer = sliceReducer<SharedState>(
  {},
  {
    UPDATE_HIGH_ALTITUDE_MODE_MODAL_KEY_LIST: (state, { modalKey }) => ({
      ...state,
      highAltitudeModeModalKeyList: [...(state.highAltitudeModeModalKeyList ?? []), modalKey],
    }),
    HIDDEN_NFC_AREA_PROMPT: (state) => ({ ...state, isNFCAreaPromptHidden: true }),
  },
);

export const highAltitudeModeModalKeyList = ({ connectivity }: ConnectivityRootState) =>
  connectivity.shared.highAltitudeModeModalKeyList;

export const isNFCAreaPromptHidden = ({ connectivity }: ConnectivityRootState) =>
  connectivity.shared.isNFCAreaPromptHidden;
