import { StyleSheet, TouchableOpacity } from "react-native";

import { Text } from "#/common/widgets/text";
import { tc } from "#/connectivity-module/host/texts";
import { TavikICAddFrame } from "#/connectivity-module/ui/icons";
import { margin, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { modalTitle, TavikModal } from "#/connectivity-module/ui/tavikModal";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

interface RepairedToolSelectionModalProps<Tool> {
  /** The models that the tool can be. */
  tools: readonly Tool[];
  onSelect: (tool: Tool) => void;
  onCancel: () => void;
}

/** After a repair a tool does not know its model any more, so the member picks it here. */
export const RepairedToolSelectionModal = <Tool extends { toolName?: string }>({
  tools,
  onSelect,
  onCancel,
}: RepairedToolSelectionModalProps<Tool>) => (
  <TavikModal buttons={[{ type: "secondary", text: tc("modal.cancel"), onPress: onCancel }]}>
    <Text style={[modalTitle, styles.title]}>{tc("modal.repairedTool.title")}</Text>
    {tools.map((tool, at) => (
      <TouchableOpacity
        key={tool.toolName}
        role="button"
        onPress={() => onSelect(tool)}
        style={[styles.row, at > 0 && styles.next]}
      >
        <Text style={styles.name}>{tool.toolName}</Text>
        <TavikICAddFrame size={TrlonIconSize.xlarge} />
      </TouchableOpacity>
    ))}
  </TavikModal>
);

const styles = StyleSheet.create({
  title: { marginBottom: margin.xxxsmall },
  row: { flexDirection: "row", alignItems: "center", minHeight: scaleSizeW(60) },
  next: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ConnectivityColors.lightGray,
  },
  name: { ...TrlonTextStyles.regular.normal, flex: 1 },
});
