import { StyleSheet } from "react-native";

import { Text } from "../../../../common/widgets/text";
import { scaleSizeW } from "../../../../platform/screen";
import { tc } from "../../../host/texts";
import { commonActions } from "../../../state/common/common";
import { selectConfirmRemoveDevice } from "../../../state/common/selectors";
import { devicesActions } from "../../../state/devices/devices";
import { lookupDevice } from "../../../state/devices/selectors";
import { useModuleDispatch, useModuleSelector } from "../../../state/hooks";
import { displayToolName } from "../../../state/tool/selectors";
import { margin, TrlonTextStyles } from "../../../ui/looks";
import { MessageCard } from "../../../ui/messageCard";
import { ToolPicture } from "../../../ui/toolPicture";

const { clickDeviceMenu, confirmRemoveDevice, displayMessageBanner } = commonActions;

/** Lets the page ask whether a tool is to be removed. */
export function useAskToRemove() {
  const dispatch = useModuleDispatch();
  return (id: string) => {
    dispatch(clickDeviceMenu(null));
    dispatch(confirmRemoveDevice(id));
  };
}

/** The question, for whichever tool it is. */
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
