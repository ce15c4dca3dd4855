import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Provider } from "react-redux";

import { colors } from "#/common/looks/colors";
import { OverlayHost } from "#/common/overlays/layers";
import { useRestored } from "#/common/store/useRestored";
import { ErrorBoundary } from "#/common/widgets/errorBoundary";
import { useLoginId } from "#/foundation/session/useLoginId";
import { mainStore, persistor } from "#/foundation/store/mainStore";
import { FailedPage } from "#/foundation/widgets/absentPage";
import { back } from "#/platform/back";
import { GestureRoot } from "#/platform/gestures";
import { ClearOfBars, StatusBar } from "#/platform/statusBar";

import { CreateAppContainer } from "./navigation/CreateAppContainer";
import { FraudWarning } from "./overlays/fraudWarning";
import { MaintenanceNotice } from "./overlays/maintenanceNotice";
import { PermissionReasonPopup } from "./overlays/permissionReasonPopup";
import { startServices } from "./start/services";

/** The whole app: its screens, and what can lie over every one of them. */
export function App() {
  const restored = useRestored(persistor);
  useEffect(startServices, []);

  return (
    <GestureRoot style={styles.app}>
      <Provider store={mainStore}>
        <StatusBar />
        <ClearOfBars>
          {restored && (
            <View
              style={styles.screens}
              // VoiceOver's gesture for the way back. It is heard only by a view that the phone knows of.
              onAccessibilityEscape={back.press}
              collapsable={!back.press}
            >
              <OverlayHost>
                <ErrorBoundary standIn={FailedPage}>
                  <CreateAppContainer />
                </ErrorBoundary>
              </OverlayHost>
              <Overlays />
            </View>
          )}
        </ClearOfBars>
      </Provider>
    </GestureRoot>
  );
}

/** What they know concerns one login. */
function Overlays() {
  const login = useLoginId();
  return [PermissionReasonPopup, MaintenanceNotice, FraudWarning].map((Overlay, at) => (
    <ErrorBoundary key={`${at} ${login}`}>
      <Overlay />
    </ErrorBoundary>
  ));
}

const styles = StyleSheet.create({
  app: { flex: 1, backgroundColor: colors.ground },
  screens: { flex: 1, width: "100%" },
});
