import { useState } from "react";
import { type KeyboardTypeOptions, StyleSheet, View } from "react-native";

import { looks } from "#/common/looks/text";
import { I18n } from "#/foundation/text/I18n";
import { AutoComplete } from "#/foundation/widgets/autoComplete";
import { DebounceButton } from "#/foundation/widgets/debounceButton";
import { Input } from "#/foundation/widgets/input";
import { Mistake } from "#/foundation/widgets/mistake";
import { TavikModal } from "#/foundation/widgets/tavikModal";

interface Company {
  name: string;
  creditCode: string;
}

interface ChangeInputProps {
  label: string;
  value?: string | number | null;
  placeholder?: string;
  maxLength?: number;
  keyboardType?: KeyboardTypeOptions;
  /** Puts what is typed into its usual form. */
  clean?: (typed: string) => string;
  /** What is wrong with the text that was saved last. */
  mistake?: string;
  /** The page closes the dialog when the text is stored. */
  onSave: (text: string) => void;
  /** If set, the dialog suggests names from the trade register, which come with their credit codes. */
  onSaveCompany?: (company: Company) => void;
  onHide: () => void;
}

/** The dialog that changes one text. It is open for as long as it is rendered. */
export function ChangeInput(props: ChangeInputProps) {
  const { label, mistake, onSave, onSaveCompany, onHide } = props;
  const [text, setText] = useState(() => String(props.value ?? ""));
  const [picked, setPicked] = useState<Company>();

  const type = (typed: string) => {
    setText(typed);
    // The credit code belongs to the picked name only.
    setPicked(undefined);
  };
  const pick = (name: string, creditCode = "") => {
    setText(name);
    setPicked({ name, creditCode });
  };
  const save = () => (picked ? onSaveCompany?.(picked) : onSave(text));

  return (
    <TavikModal
      visible
      title={label}
      onClose={onHide}
      onBack={onHide}
      footer={() => (
        <View style={styles.foot}>
          <DebounceButton title={I18n.t("profile.save")} onPress={save} />
          <Mistake text={mistake} style={styles.mistake} />
        </View>
      )}
    >
      {onSaveCompany ? (
        <View style={styles.search}>
          <AutoComplete
            datas={{
              id: label,
              title: `${label}:`,
              value: text,
              placeholder: props.placeholder,
            }}
            setValue={type}
            setCompanyInfo={pick}
            closeItem={() => undefined}
          />
        </View>
      ) : (
        <View style={styles.text}>
          <Input
            hideLabel
            autoFocus
            editable
            label={label}
            textAlign="center"
            value={text}
            placeholder={props.placeholder}
            maxLength={props.maxLength}
            keyboardType={props.keyboardType}
            clean={props.clean}
            onChangeText={type}
          />
        </View>
      )}
    </TavikModal>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the suggested names, which lie over what follows.
  search: { minHeight: 250, paddingHorizontal: 20, paddingTop: 8 },
  text: { paddingHorizontal: 20, paddingTop: 8 },
  foot: { padding: 20 },
  mistake: { ...looks.label, paddingTop: 12, paddingBottom: 0, textAlign: "center" },
});
