import { StackActions } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { nfcToolRead } from "#/connectivity-module/state/nfc/nfc";
import { pageActions } from "#/connectivity-module/state/pages";
import { HeaderDivider } from "#/connectivity-module/ui/headerDivider";
import { body } from "#/connectivity-module/ui/looks";
import {
  useHostLogin,
  useHostPage,
  useModuleParams,
} from "#/connectivity-module/ui/useModuleNavigation";

import { MissingRadio } from "../missingRadio";
import { ScanFailure } from "../scanFailure";
import { BluetoothTab } from "./bluetoothTab";
import { GateDialog } from "./gateDialog";
import type { LandingTab } from "./gates";
import { LandingTabs } from "./landingTabs";
import { LandingTitle } from "./landingTitle";
import { AreaPrompt, NFCTab } from "./nfcTab";
import { RemovalDialog } from "./removal";
import { useTab, useVisit } from "./useVisit";

/** The member's tools, in a tab for Bluetooth and one for NFC. */
export default function LandingPage() {
  const {
    tab: first,
    allowBack = false,
    allowLogin = false,
  } = useModuleParams<"landingPage">() ?? {};
  const [tab, setTab] = useState<LandingTab>(first === 1 ? "nfc" : "ble");
  useVisit(allowLogin);
  useTab(tab);

  const dispatch = useModuleDispatch();
  const host = useHostPage();
  const openLogin = useHostLogin();
  const leave = () => host?.dispatch(StackActions.popToTop());

  return (
    <View style={body}>
      <LandingTitle
        onBack={allowBack ? leave : undefined}
        onLogin={() => {
          leave();
          openLogin();
        }}
        onAdd={() => dispatch(tab === "ble" ? pageActions.addToolsButtonTapped() : nfcToolRead())}
      />
      <HeaderDivider />
      <LandingTabs chosen={tab} onChoose={setTab} />
      <View style={tab === "ble" ? styles.shown : styles.hidden}>
        <BluetoothTab />
      </View>
      <View style={tab === "nfc" ? styles.shown : styles.hidden}>
        <NFCTab />
      </View>
      <MissingRadio tab={tab} />
      <ScanFailure />
      <GateDialog onRefuse={allowBack ? leave : () => host?.navigate("Home")} />
      <RemovalDialog />
      {tab === "nfc" && <AreaPrompt />}
    </View>
  );
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: "none" } });
