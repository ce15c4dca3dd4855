import { useState } from "react";
import { StyleSheet } from "react-native";

import coinCellLowImage from "#/assets/images/coinCellLowImage.png";
import { tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch, useTool } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import { isCoinLowShow } from "#/connectivity-module/state/tool/selectors";
import { BluetoothFrameError } from "#/connectivity-module/ui/drawnIcons";
import { margin, TrlonIconSize } from "#/connectivity-module/ui/looks";
import { MessageCard } from "#/connectivity-module/ui/messageCard";
import { ModalPicture } from "#/connectivity-module/ui/modalPicture";
import { TavikCheckbox } from "#/connectivity-module/ui/tavikCheckbox";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";

/**
 * Warns that the battery of the tool's Bluetooth module is nearly empty. Once closed, the warning comes back tomorrow
 * at the earliest, or after a month if the member ticks the box.
 */
export function CoinCellDialog({ id }: { id: string }) {
  const isDue = useTool(id, isCoinLowShow);
  const [isClosed, setClosed] = useState(false);
  const [waitsForMonth, setWaitsForMonth] = useState(false);
  const dispatch = useModuleDispatch();
  if (!isDue || isClosed) return null;

  const close = () => {
    setClosed(true);
    dispatch(deviceActions.setcoinLowShowNextMonth({ id })(waitsForMonth));
  };
  const size = TrlonIconSize.xlarge;
  return (
    <MessageCard
      scene={<ModalPicture picture={coinCellLowImage} />}
      sign={
        <BluetoothFrameError width={size} height={size} color={ConnectivityColors.tavikRedError} />
      }
      title={tc("modal.coinCellLow.title")}
      body={tc("modal.coinCellLow.content")}
      buttons={[{ type: "secondary", text: tc("modal.ok"), onPress: close }]}
    >
      <TavikCheckbox
        text={tc("modal.coinCellLow.checkBoxText")}
        checked={waitsForMonth}
        onPress={setWaitsForMonth}
        style={styles.checkbox}
      />
    </MessageCard>
  );
}

const styles = StyleSheet.create({ checkbox: { marginVertical: margin.normal } });
