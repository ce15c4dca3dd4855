import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { type ModuleTextKey, tc } from "#/connectivity-module/host/texts";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { displayToolName } from "#/connectivity-module/state/tool/selectors";
import { margin, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { TableCellDivider } from "#/connectivity-module/ui/tableCellDivider";
import { ToolPicture } from "#/connectivity-module/ui/toolPicture";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

interface ModelPictureProps {
  tool: DeviceRecord;
  onPicture?: () => void;
  onPictureFail?: () => void;
}

/** The picture of the model, never the member's own photo of the tool. */
export const ModelPicture = ({ tool: { image }, onPicture, onPictureFail }: ModelPictureProps) => (
  <View style={styles.band}>
    <ToolPicture
      tool={{ image }}
      style={styles.picture}
      onLoad={onPicture}
      onError={onPictureFail}
    />
  </View>
);

interface ToolHeaderProps extends ModelPictureProps {
  /** Further lines, below its serial number. */
  children: ReactNode;
}

/** Shows at the top of a section which tool the section is about. */
export const ToolHeader = ({ tool, children, ...picture }: ToolHeaderProps) => (
  <View>
    <ModelPicture tool={tool} {...picture} />
    <TableCellDivider />
    <View style={styles.texts}>
      <Text style={TrlonTextStyles.bold.normal}>{displayToolName(tool)}</Text>
      <HeaderLine label="landing.serialNumber" value={tool.serialNumber} />
      {children}
    </View>
    <TableCellDivider />
  </View>
);

export const HeaderLine = ({ label, value }: { label: ModuleTextKey; value?: string }) => (
  <Text style={TrlonTextStyles.regular.small}>
    {`${tc(label)} ${value || tc("error.notAvailable")}`}
  </Text>
);

const { white } = ConnectivityColors;

const styles = StyleSheet.create({
  band: { width: "100%", height: scaleSizeW(190), backgroundColor: white },
  picture: { width: "100%", height: "100%" },
  texts: { gap: margin.xxxsmall, padding: padding.normal, backgroundColor: white },
});
