import { NavigationContainer } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore as createStore } from "redux";

import { commonActions } from "../../state/common/common";
import { selectModalLoading, selectModalMessage } from "../../state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "../../state/hooks";
import { nfcActions, nfcToolWrite } from "../../state/nfc/nfc";
import { rootReducer } from "../../state/rootReducer";
import type { ModuleAction } from "../../state/rootState";
import { deviceActions } from "../../state/tool/deviceActions";
import type { DeviceRecord } from "../../state/tool/record";
import type { MessageBanner } from "../../vocabulary/messages";
import { margin, padding } from "../looks";
import { NFCEnableModal, NFCStandbyModal, NFCTapModal } from "../nfcModals";
import { TavikButton } from "../tavikButton";
import { TavikLoadingModal } from "../tavikLoadingModal";
import { TavikMessageBanner } from "../tavikMessageBanner";
import { TavikMessageModal } from "../tavikMessageModal";
import { ToolAuthorization } from "../toolAuthorization";
import { ToolFeatureFunctionDescription } from "../toolFeatureFunctionDescription";
import { ToolTitle } from "../toolTitle";
import { Group, type Say, tell } from "./group";

export const Messages = ({ say }: { say: Say }) => (
  <>
    <Banners say={say} />
    <NavigationContainer>
      <Provider store={store}>
        <Dialogs say={say} />
      </Provider>
    </NavigationContainer>
  </>
);

const types = ["success", "error", "warning", "info"] as const;

function Banners({ say }: { say: Say }) {
  const [banner, setBanner] = useState<MessageBanner>();
  const bannerOf = (type: MessageBanner["type"]) => ({ type, message: say("Adjustment saved") });
  return (
    <Group name="Banners">
      <View style={styles.wrap}>
        {types.map((type) => (
          <TavikButton key={type} text={type} onPress={() => setBanner(bannerOf(type))} />
        ))}
      </View>
      <TavikMessageBanner messageBanner={banner} clearMessageBanner={() => setBanner(undefined)} />
      {types.map((type) => (
        <TavikMessageBanner
          key={type}
          closable={false}
          messageBanner={bannerOf(type)}
          onPress={tell("Opened")}
        />
      ))}
      <ToolFeatureFunctionDescription
        description={say("Adjust how long the light stays on after the trigger was released.")}
      />
    </Group>
  );
}

const tool = { toolName: "", eloNumber: "", capabilities: {} };
const hammer: DeviceRecord = { ...tool, id: "hammer", ptId: "hammer", connected: true };
const wrench: DeviceRecord = { ...tool, id: "wrench", ptId: "wrench", isNfc: true };

/** A store without flows: a dialog stays open until another action closes it. */
const first = rootReducer(undefined, commonActions.leaveConnectivity());
const store = createStore(rootReducer, {
  ...first,
  connectivity: { ...first.connectivity, devices: [hammer, wrench] },
});

const { displayMessageModal, displayLoadingModal, clearLoadingModal } = commonActions;
const nfcIs = (enabled: boolean) =>
  nfcActions.nfcStatusCheckSuccessful({ supported: true, enabled });
const named = (
  modalId: "flightMode" | "hostAppError" | "mediaWritePermission" | "loginRequired",
) => [displayMessageModal({ modalId }, true)];

/** The actions that open each dialog. After a while `end` closes those that the member cannot close. */
const scenes = (say: Say): Record<string, { start: ModuleAction[]; end?: ModuleAction }> => {
  const text = { title: say("Transfer not possible"), body: say("Please transfer it again.") };
  const said = (type?: "info" | "warning" | "error") => ({
    start: [displayMessageModal({ ...text, type }, true)],
  });
  return {
    Message: said(),
    Info: said("info"),
    Warning: said("warning"),
    Error: said("error"),
    "With a picture": {
      start: [displayMessageModal({ ...text, image: "awakeForScanning" }, true)],
    },
    "Flight mode": { start: named("flightMode") },
    Login: { start: named("loginRequired") },
    "Media permission": { start: named("mediaWritePermission") },
    "Host options": { start: named("hostAppError") },
    Loading: { start: [displayLoadingModal("modal.loading.reading")], end: clearLoadingModal() },
    Authorise: { start: [deviceActions.triggerAuthorize(hammer)(true, true)] },
    "Press a button": {
      start: [deviceActions.authorizeApp(hammer)()],
      end: deviceActions.appAuthorizeFailed(hammer)(undefined),
    },
    "NFC off": { start: [nfcIs(false), nfcActions.displayNFCEnabledModal()] },
    Tap: { start: [nfcIs(true), nfcActions.nfcTapStart()] },
    Tapped: {
      start: [nfcIs(true), nfcActions.nfcTapStart(), nfcActions.nfcRequestStart()],
      end: nfcActions.nfcTapSuccessful(""),
    },
    Standby: { start: [nfcToolWrite(wrench.id, undefined, {})] },
    "Refresh bubble": { start: [deviceActions.displayRefreshBubble(wrench)()] },
  };
};

function Dialogs({ say }: { say: Say }) {
  const message = useModuleSelector(selectModalMessage);
  const loading = useModuleSelector(selectModalLoading);
  const dispatch = useModuleDispatch();
  return (
    <Group name="Messages">
      <View style={styles.wrap}>
        {Object.entries(scenes(say)).map(([name, { start, end }]) => (
          <TavikButton
            key={name}
            text={name}
            onPress={() => {
              start.forEach(dispatch);
              if (end) setTimeout(() => dispatch(end), 4000);
            }}
          />
        ))}
      </View>
      <TavikMessageModal
        message={message}
        dismiss={() => dispatch(commonActions.clearMessageModal())}
      />
      <TavikLoadingModal message={loading} />
      <ToolAuthorization id={hammer.id} />
      <NFCEnableModal />
      <NFCTapModal />
      <NFCStandbyModal id={wrench.id} />
      <ToolTitle id={wrench.id} title={say("Impact wrench")} />
      <View style={styles.bubble} />
    </Group>
  );
}

const styles = StyleSheet.create({
  wrap: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: margin.xxsmall,
    paddingHorizontal: padding.small,
  },
  bubble: { height: 90 },
});
