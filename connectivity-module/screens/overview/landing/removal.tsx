import { StyleSheet } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { commonActions } from "#/connectivity-module/state/common/common";
import { selectConfirmRemoveDevice } from "#/connectivity-module/state/common/selectors";
import { devicesActions } from "#/connectivity-module/state/devices/devices";
import { lookupDevice } from "#/connectivity-module/state/devices/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { displayToolName } from "#/connectivity-module/state/tool/selectors";
import { margin, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { MessageCard } from "#/connectivity-module/ui/messageCard";
import { ToolPicture } from "#/connectivity-module/ui/toolPicture";
import { scaleSizeW } from "#/platform/screen";

const { clickDeviceMenu, confirmRemoveDevice, displayMessageBanner } = commonActions;

/** Lets the page ask whether a tool is to be removed. */
export function useAskToRemove() {
  const dispatch = useModuleDispatch();
  return (id: string) => {
    dispatch(clickDeviceMenu(null));
    dispatch(confirmRemoveDevice(id));
  };
}

/** Asks whether to remove the tool that was passed to `useAskToRemove`. */
export function RemovalDialog() {
  const tool = useModuleSelector((state) =>
    lookupDevice(selectConfirmRemoveDevice(state) ?? "", state),
  );
  const dispatch = useModuleDispatch();
  if (!tool) return null;

  const cancel = () => dispatch(confirmRemoveDevice(null));
  const remove = () => {
    dispatch(devicesActions.removeDevice(tool));
    cancel();
    const message = tc("modal.removeToolConfirmation.removedMessage");
    dispatch(displayMessageBanner({ message, type: "error", timeout: 3000 }));
  };
  return (
    <MessageCard
      title={tc("modal.removeToolConfirmation.title")}
      body={tc("modal.removeToolConfirmation.subTitle")}
      buttons={[
        {
          text: tc("modal.removeToolConfirmation.removeButton"),
          disabled: tool._status?.connecting,
          onPress: remove,
        },
        { type: "secondary", text: tc("modal.cancel"), onPress: cancel },
      ]}
    >
      <ToolPicture tool={tool} style={styles.picture} />
      <Text style={styles.name}>{displayToolName(tool)}</Text>
    </MessageCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: "100%", height: scaleSizeW(206), marginVertical: margin.small },
  name: { ...TrlonTextStyles.medium.normal, textAlign: "center" },
});
