import { useEffect } from "react";
import { View } from "react-native";

import { getToolUIConfigByElo } from "#/connectivity-module/catalogue/toolMasterData";
import type { ToolUIConfig } from "#/connectivity-module/catalogue/toolUIConfig";
import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { loginState } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector, useTool } from "#/connectivity-module/state/hooks";
import { displayToolName } from "#/connectivity-module/state/tool/selectors";
import { TavikICLogin, TavikICQuestionFrame } from "#/connectivity-module/ui/icons";
import { body, TrlonIconSize } from "#/connectivity-module/ui/looks";
import { PageScroll } from "#/connectivity-module/ui/pageScroll";
import { ListSeparator } from "#/connectivity-module/ui/separators";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { PullToRead, ToolTitle } from "#/connectivity-module/ui/toolTitle";
import {
  useHostLogin,
  useModuleNavigation,
  useModuleParams,
} from "#/connectivity-module/ui/useModuleNavigation";
import { KeyboardSpace } from "#/platform/keyboard";

import { ServiceReminderProgress } from "../../features/reminders/serviceReminderProgress";
import { ServiceReminderProgressNFC } from "../../features/reminders/serviceReminderProgressNFC";
import { ServiceReminderProgressWistel } from "../../features/reminders/serviceReminderProgressWistel";
import { useToolPage } from "../../useToolPage";
import { WayBack } from "../../wayBack";
import { ToolFeatureCells } from "../cells/toolFeatureCells";
import { MissingRadio } from "../missingRadio";
import { ConnectionSwitch } from "./connectionSwitch";
import { OpeningDialogs } from "./openingDialogs";
import { ToolDetailCards } from "./toolDetailCards";
import { ToolPortrait } from "./toolPortrait";

const reminders = {
  ServiceReminderProcessNFC: ServiceReminderProgressNFC,
  ServiceReminderProcessWistel: ServiceReminderProgressWistel,
} satisfies Record<NonNullable<ToolUIConfig["detail"]["components"]>[number], unknown>;

/** All about one tool: which it is, how it does, what it has told, and what can be set on it. */
export default function ToolDetailsPage() {
  const { id, firstAdd = false } = useModuleParams<"toolDetailsPage">();
  const isListed = useTool(id, () => true);
  return isListed ? <ToolDetails id={id} isNew={firstAdd} /> : <WayBack />;
}

function ToolDetails({ id, isNew }: { id: string; isNew: boolean }) {
  const name = useTool(id, displayToolName) ?? "";
  const isNfc = useTool(id, (tool) => tool.isNfc) ?? false;
  const { detail } = getToolUIConfigByElo(useTool(id, (tool) => tool.eloNumber) ?? "");
  const dispatch = useModuleDispatch();
  // The list of tools stays mounted under this page, and would go on showing this page's banner.
  useEffect(() => () => void dispatch(commonActions.clearMessageBanner()), [dispatch]);
  useToolPage("DetailPage", { id });

  return (
    <View style={body}>
      <ToolTitle id={id} title={name}>
        <LoginIcon id={id} />
        <HelpIcon id={id} />
      </ToolTitle>
      <KeyboardSpace>
        <PageScroll refreshControl={isNfc ? <PullToRead id={id} /> : undefined}>
          <ToolPortrait id={id} />
          <ServiceReminderProgress id={id} />
          {detail.components?.map((component) => {
            const Reminder = reminders[component];
            return <Reminder key={component} id={id} />;
          })}
          <TableCellDivider />
          <ToolDetailCards id={id} items={detail.card} />
          {!isNfc && (
            <>
              <ListSeparator type="section-header" />
              <ConnectionSwitch id={id} />
              <TableCellDivider space="left-side" />
            </>
          )}
          <ToolFeatureCells id={id} features={detail.feature} />
        </PageScroll>
      </KeyboardSpace>
      <MissingRadio tab={isNfc ? "nfc" : "ble"} />
      <OpeningDialogs id={id} isNew={isNew} />
    </View>
  );
}

function LoginIcon({ id }: { id: string }) {
  const isLoggedIn = useModuleSelector(loginState);
  const openLogin = useHostLogin();
  return isLoggedIn ? null : (
    <TavikICLogin
      size={TrlonIconSize.xlarge}
      accessibilityLabel={tc("spoken.logIn")}
      onPress={() => openLogin({ id })}
    />
  );
}

function HelpIcon({ id }: { id: string }) {
  const navigation = useModuleNavigation();
  return (
    <TavikICQuestionFrame
      size={TrlonIconSize.xlarge}
      accessibilityLabel={tc("help.title")}
      onPress={() => navigation.navigate("helpCenterPage", { id })}
    />
  );
}
