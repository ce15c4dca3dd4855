import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Text } from "#/common/widgets/text";
import { TextInput } from "#/common/widgets/textInput";
import { useSettled } from "#/common/widgets/useSettled";
import { tc } from "#/connectivity-module/host/texts";
import { TavikICCheckmark, TavikICClose, TavikICEdit } from "#/connectivity-module/ui/icons";
import { margin, TrlonIconSize, TrlonTextStyles } from "#/connectivity-module/ui/looks";
import { ConnectivityColors } from "#/connectivity-module/vocabulary/palette";
import { motion } from "#/platform/motion";
import { sizes } from "#/platform/sizes";

interface ToolNameEditorProps {
  /** The model's. It shows while the member has given no name. */
  toolName: string;
  userToolName?: string;
  onChangeName: (name: string) => void;
  /** The line below the name. */
  serialNumber: string;
}

/** The name of a tool, which the member can change. */
export function ToolNameEditor({
  toolName,
  userToolName = "",
  onChangeName,
  serialNumber,
}: ToolNameEditorProps) {
  /** The text in the input field. Undefined while the name is not being edited. */
  const [draft, setDraft] = useState<string>();
  const isEditing = draft !== undefined;
  const isSettled = useSettled(isEditing, { fromStart: true }) || motion.reduced();
  /** The pencil and the cross take each other's place, so the second tap of a double tap must not undo the first. */
  const turn = (next?: string) => {
    if (isSettled) setDraft(next);
  };
  const save = () => {
    if (isEditing) onChangeName(draft);
    setDraft(undefined);
  };
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {isEditing ? (
          <TextInput
            autoFocus
            value={draft}
            onChangeText={setDraft}
            onSubmitEditing={save}
            placeholder={toolName}
            placeholderTextColor={tavikBrownGray}
            maxLength={50}
            style={styles.input}
          />
        ) : (
          <Text numberOfLines={2} style={TrlonTextStyles.bold.normal}>
            {userToolName || toolName}
          </Text>
        )}
        <Text style={styles.serialNumber}>{serialNumber}</Text>
      </View>
      {isEditing ? (
        <>
          <TavikICCheckmark
            size={TrlonIconSize.xxlarge}
            color={success}
            accessibilityLabel={tc("modal.save")}
            onPress={save}
          />
          <TavikICClose
            size={TrlonIconSize.xxlarge - 4}
            color={tavikRedError}
            accessibilityLabel={tc("modal.cancel")}
            onPress={() => turn()}
          />
        </>
      ) : (
        <TavikICEdit
          size={TrlonIconSize.xxlarge}
          accessibilityLabel={tc("spoken.changeName")}
          onPress={() => turn(userToolName)}
        />
      )}
    </View>
  );
}

const { darkGray, lightGray, success, tavikBrownGray, tavikRedError } = ConnectivityColors;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: margin.xxxsmall },
  texts: { flex: 1 },
  input: {
    ...TrlonTextStyles.bold.normal,
    minHeight: sizes.nameFieldHeight,
    borderBottomWidth: 1,
    borderBottomColor: lightGray,
  },
  serialNumber: { ...TrlonTextStyles.regular.small, color: darkGray },
});
