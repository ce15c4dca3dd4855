import { Pressable, ScrollView, StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { type ModuleTextKey, tc } from "#/connectivity-module/host/texts";
import { useModuleDispatch } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import {
  formatManufacturingDate,
  getManufacturingDateBySerialNumber,
} from "#/connectivity-module/state/tool/manufacturingDate";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { valueOf } from "#/connectivity-module/state/tool/selectors";
import { margin, padding, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { scaleSizeW } from "#/platform/screen";

import { ModelPicture } from "./toolHeader";

const texts = "toolDetail.informationDetail.toolInfoDetail";

type Rows = readonly (readonly [label: ModuleTextKey, value: string | undefined])[];

/**
 * A repaired tool has the serial number of its new electronics. That number and the date in it say nothing about the
 * tool, so neither is shown.
 */
const identityOf = ({ toolName, serialNumber, baretoolNumber, isRepaired }: DeviceRecord): Rows => {
  const made = getManufacturingDateBySerialNumber(serialNumber);
  return [
    [`${texts}.factoryName`, toolName],
    [`${texts}.serialNumber`, isRepaired ? undefined : serialNumber],
    [`${texts}.manufacturingDate`, isRepaired ? undefined : formatManufacturingDate(made)],
    [`${texts}.baretoolNumber`, baretoolNumber],
  ];
};

const moduleOf = (tool: DeviceRecord): Rows =>
  tool.isNfc
    ? [
        [`${texts}.nfcModule.name`, tool.nfcModuleName],
        [`${texts}.nfcModule.hardwareVersion`, valueOf(tool, "HARDWARE_VERSION")],
        [`${texts}.nfcModule.protocolVersion`, tool.nfcProtocolVersion],
      ]
    : [
        [`${texts}.bleModule.name`, tool.bleModuleName],
        [`${texts}.bleModule.firmwareVersion`, valueOf(tool, "TOOL_SW_VERSION")],
        [`${texts}.bleModule.currentStatus`, tc(`${texts}.bleModule.firmwareUpToDate`)],
      ];

/** Shows what identifies a tool and its Bluetooth or NFC module. */
export function ToolSection({ tool }: { tool: DeviceRecord }) {
  const dispatch = useModuleDispatch();
  return (
    <ScrollView>
      <ModelPicture tool={tool} />
      <Facts rows={identityOf(tool)} />
      {/* Several quick taps show details that the maker's support may ask for. */}
      <Pressable
        style={styles.module}
        onPress={() => dispatch(deviceActions.triggerHiddenInformation(tool)())}
      >
        <Text style={TrlonTextStyles.medium.normal}>
          {tc(`${texts}.${tool.isNfc ? "nfcModule" : "bleModule"}.sectionName`)}
        </Text>
      </Pressable>
      <Facts rows={moduleOf(tool)} />
    </ScrollView>
  );
}

const Facts = ({ rows }: { rows: Rows }) => (
  <View style={styles.facts}>
    {rows.map(([label, value]) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{tc(label)}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </View>
);

const { darkGray25, white } = ConnectivityColors;
const line = { ...TrlonTextStyles.regular.normal, lineHeight: scaleSizeW(32) };

const styles = StyleSheet.create({
  facts: {
    paddingVertical: padding.xsmall,
    paddingHorizontal: padding.normal,
    backgroundColor: white,
  },
  row: { flexDirection: "row", gap: margin.xxxsmall },
  label: { ...line, color: darkGray25 },
  value: { ...line, flex: 1, textAlign: "right" },
  module: {
    marginTop: margin.small,
    padding: padding.normal,
    paddingBottom: 0,
    backgroundColor: white,
  },
});
