import type { ReactNode } from "react";
import { View } from "react-native";

import { type ModuleTextKey, tc } from "#/connectivity-module/host/texts";
import { devicesActions } from "#/connectivity-module/state/devices/devices";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { HeaderDivider } from "#/connectivity-module/ui/headerDivider";
import { body } from "#/connectivity-module/ui/looks";
import { PageScroll } from "#/connectivity-module/ui/pageScroll";
import { TavikTitle } from "#/connectivity-module/ui/tavikTitle";
import { Authorizing } from "#/connectivity-module/ui/toolAuthorization";
import { PullToRead, ToolTitle } from "#/connectivity-module/ui/toolTitle";

import { MissingRadio } from "../../overview/missingRadio";

interface SettingPageProps {
  tool: DeviceRecord;
  title: ModuleTextKey;
  /** Replaces the icon that reads an NFC tool again. The page then has no pull-to-refresh either. */
  titleIcon?: ReactNode;
  children: ReactNode;
}

/** The frame of all pages that change a tool's settings. Loading and error messages appear over it by themselves. */
export function SettingPage({ tool, title, titleIcon, children }: SettingPageProps) {
  const isReadHere = Boolean(tool.isNfc) && titleIcon === undefined;
  return (
    <View style={body}>
      {isReadHere ? (
        <ToolTitle id={tool.id} title={tc(title)} />
      ) : (
        <>
          <TavikTitle title={tc(title)}>{titleIcon}</TavikTitle>
          <HeaderDivider />
        </>
      )}
      <PageScroll refreshControl={isReadHere ? <PullToRead id={tool.id} /> : undefined}>
        {children}
      </PageScroll>
      <MissingRadio tab={tool.isNfc ? "nfc" : "ble"} />
      <PressCountdown tool={tool} />
    </View>
  );
}

/** Some changes have to be confirmed on the tool itself. */
function PressCountdown({ tool: { id, _status } }: { tool: DeviceRecord }) {
  const dispatch = useModuleDispatch();
  const { writingCountdown = 0, authorizeConfirming, authorizing = 0 } = _status ?? {};
  // The countdown starts with the request, even if the phone still has to be authorised. It must not cover that dialog.
  if (writingCountdown === 0 || authorizeConfirming || authorizing > 0) return null;
  return (
    <Authorizing
      countdown={writingCountdown}
      simulateHMIPress={() => dispatch(devicesActions.simulateUserHMIAction({ id }))}
    />
  );
}
