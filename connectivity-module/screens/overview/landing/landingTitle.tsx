import { getConfig, usingMockSDK } from "#/connectivity-module/host/config";
import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { isBLEAdapterOn, loginState } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { TavikICAddFrame, TavikICBluetooth, TavikICLogin } from "#/connectivity-module/ui/icons";
import { TrlonIconSize } from "#/connectivity-module/ui/looks";
import { TavikTitle } from "#/connectivity-module/ui/tavikTitle";
import { version } from "#/connectivity-module/vocabulary/version";

/** Outside of production the title shows testers the environment and the version. */
function titleText(): string {
  const { env } = getConfig();
  const title = tc("landing.title");
  return env === "prod" ? title : `${title}(${env} ${version})`;
}

interface LandingTitleProps {
  /** Without it the page has no way back: it is a tab of the host. */
  onBack?: () => void;
  onLogin: () => void;
  onAdd: () => void;
}

export function LandingTitle({ onBack, onLogin, onAdd }: LandingTitleProps) {
  const isLoggedIn = useModuleSelector(loginState);
  return (
    <TavikTitle title={titleText()} hideBack={!onBack} onPressBack={onBack}>
      {usingMockSDK() && <SimulatedBluetooth />}
      {!isLoggedIn && (
        <TavikICLogin
          size={TrlonIconSize.xlarge}
          accessibilityLabel={tc("spoken.logIn")}
          onPress={onLogin}
        />
      )}
      <TavikICAddFrame
        size={TrlonIconSize.xlarge}
        accessibilityLabel={tc("addTools.title")}
        onPress={onAdd}
      />
    </TavikTitle>
  );
}

/** Stands in for the phone's own Bluetooth switch, which has no effect on simulated tools. */
function SimulatedBluetooth() {
  const isOn = useModuleSelector(isBLEAdapterOn);
  const dispatch = useModuleDispatch();
  return (
    <TavikICBluetooth
      size={TrlonIconSize.xlarge}
      accessibilityLabel="Bluetooth"
      onPress={() => dispatch(commonActions.switchBleAdapterState(!isOn))}
    />
  );
}
