import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { toolWith } from "#/connectivity-module/catalogue/products";
import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { loginState } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { hard, levelH, soft } from "#/connectivity-module/state/nfc/jointTypes";
import { isTapping } from "#/connectivity-module/state/nfc/selectors";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { DualButtonToggle } from "#/connectivity-module/ui/dualButtonToggle";
import { TavikICLogin } from "#/connectivity-module/ui/icons";
import { padding, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolFeatureFunctionDescription } from "#/connectivity-module/ui/toolFeatureFunctionDescription";
import { useHostLogin } from "#/connectivity-module/ui/useModuleNavigation";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

import { useToolPage } from "../../useToolPage";
import { ApplyButton } from "../frame/applyButton";
import { PickerCell } from "../frame/pickerCell";
import { SettingPage } from "../frame/settingPage";
import { toolScreen } from "../frame/toolScreen";
import { highest, jointTypeFor, levelsUpTo, levelText } from "./torqueLevels";
import { useStagedOnce } from "./useStagedOnce";

interface TorqueScreen {
  /** The highest number of a level. Level H comes after it. */
  lastLevel: number;
  hasJointTypes: boolean;
}

/** The page on which members set how tightly an impact tool screws, and whether that can be changed on the tool itself. */
export const torqueScreen = ({ lastLevel, hasJointTypes }: TorqueScreen) =>
  toolScreen(({ tool }) => {
    useToolPage("TorqueAdjustmentPage", tool);
    const dispatch = useModuleDispatch();
    const isLoggedIn = useModuleSelector(loginState);
    const { HMI_LOCK, IMPACT_CONTROL_SETTINGS, POWERTRAIN_MODE_OF_OPERATION } = tool.capabilities;
    const mode = POWERTRAIN_MODE_OF_OPERATION?.value;
    const [locked, setLocked] = useStagedOnce(HMI_LOCK?.value && HMI_LOCK.value.isHmiLocked === 1);
    const [level, setLevel] = useStagedOnce(IMPACT_CONTROL_SETTINGS?.value?.impactControlModeId);
    const [jointType, setJointType] = useStagedOnce(
      hasJointTypes && typeof mode === "object" ? mode.modeOfOperation : undefined,
    );

    const askForLogin = () => dispatch(commonActions.sendModalMessageId("loginRequired"));
    /** Visitors can try the controls, but are asked to log in. */
    const change = (make: () => void) => {
      make();
      if (!isLoggedIn) askForLogin();
    };
    const chooseLevel = (chosen: number) =>
      change(() => {
        setLevel(chosen);
        if (!hasJointTypes) return;
        const isHighestNumbered = toolWith(tool.eloNumber)?.isHighestLevelNumbered === true;
        setJointType(jointTypeFor(chosen, { jointType, isHighestNumbered }));
      });
    const apply = () => {
      if (locked === undefined || level === undefined) return;
      if (!isLoggedIn) return askForLogin();
      const { uid = "" } = tool;
      const setting = { locked, torqueLevel: level, jointType };
      dispatch(deviceActions.toolTorqueLevelApplySettingTapped(tool)(uid, setting));
    };
    return (
      <SettingPage
        tool={tool}
        title="toolDetail.torqueLevelAdjustment.title"
        titleIcon={isLoggedIn ? null : <LoginIcon id={tool.id} />}
      >
        <SwitchCell
          text={tc("toolDetail.torqueLevelAdjustment.torqueAdjustmentLock")}
          value={locked === true}
          onValueChange={(isOn) => change(() => setLocked(isOn))}
        />
        <TableCellDivider space="left-side" />
        <PickerCell
          text={tc("toolDetail.torqueLevelAdjustment.torqueLevel")}
          subText={tc("toolDetail.torqueLevelAdjustment.range")}
          value={jointType === levelH ? highest : level}
          first={1}
          values={levelsUpTo(lastLevel)}
          textOf={levelText}
          onChoose={chooseLevel}
        />
        <TableCellDivider space="left-side" />
        {hasJointTypes && level !== highest && jointType !== levelH && (
          <JointTypeCell
            jointType={jointType}
            onChoose={(chosen) => change(() => setJointType(chosen))}
          />
        )}
        <ToolFeatureFunctionDescription
          description={tc("toolDetail.torqueLevelAdjustment.description")}
        />
        <ApplyButton disabled={locked === undefined || level === undefined} onPress={apply} />
      </SettingPage>
    );
  });

function LoginIcon({ id }: { id: string }) {
  const openLogin = useHostLogin();
  const isBusy = useModuleSelector(isTapping);
  return (
    <TavikICLogin
      size={TrlonIconSize.xlarge}
      color={isBusy ? ConnectivityColors.lightGray : ConnectivityColors.tavikBlue50}
      accessibilityLabel={tc("spoken.logIn")}
      onPress={() => openLogin({ id, tab: "2" })}
    />
  );
}

interface JointTypeCellProps {
  jointType?: number;
  onChoose: (jointType: number) => void;
}

const JointTypeCell = ({ jointType, onChoose }: JointTypeCellProps) => (
  <View style={styles.joint}>
    <Text style={TrlonTextStyles.medium.normal}>
      {tc("toolDetail.torqueLevelAdjustment.jointType")}
    </Text>
    <Text style={styles.jointDescription}>
      {tc("toolDetail.torqueLevelAdjustment.jointTypeDescription")}
    </Text>
    <DualButtonToggle
      accessibilityLabel={tc("toolDetail.torqueLevelAdjustment.jointType")}
      buttons={[
        { value: hard, title: tc("toolDetail.torqueLevelAdjustment.hard") },
        { value: soft, title: tc("toolDetail.torqueLevelAdjustment.soft") },
      ]}
      value={jointType}
      onValueChange={onChoose}
    />
  </View>
);

const styles = StyleSheet.create({
  joint: {
    width: "100%",
    paddingVertical: padding.xsmall,
    paddingHorizontal: padding.normal,
    backgroundColor: ConnectivityColors.white,
  },
  jointDescription: {
    ...TrlonTextStyles.regular.small,
    marginBottom: padding.xsmall,
    color: ConnectivityColors.darkGray,
  },
});
