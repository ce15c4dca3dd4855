import { useEffect, useEffectEvent, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { FieldRef } from "#/platform/fieldFocus/contract";

import { useReply } from "../api/useReply";
import { dynamicToastInfo } from "../feedback/toast";
import { useDebounce } from "../feedback/useDebounce";
import { creditCodeOf, knownCompanies, searchCompanies } from "./companySearch";
import { TavikInput } from "./tavikInput";

interface AutoCompleteProps {
  ref?: FieldRef;
  /** The row of the form. */
  datas: {
    id: number | string;
    title: string;
    placeholder?: string;
    desc?: string;
    value?: string;
    must?: boolean;
  };
  setValue: (text: string) => void;
  setCompanyInfo: (name: string, creditCode?: string) => void;
  showItem?: boolean;
  closeItem: (show: boolean) => void;
  /** Called to stop the form's own scrolling while the list is open, so that the list can scroll. */
  scrollEnabled?: (enabled: boolean) => void;
}

const pauseMs = 500;

/** An input for a company, which suggests names from the trade register. */
export function AutoComplete(props: AutoCompleteProps) {
  const { datas, setValue, setCompanyInfo, showItem = false, closeItem } = props;
  /** Undefined until the member types: until then the form's value is shown. */
  const [typed, setTyped] = useState<string>();
  const [names, setNames] = useState<string[]>([]);
  const [open, setOpen] = useState(false);
  /** The text for which names are being searched. */
  const [sought, setSought] = useState<string>();

  const isListed = open && names.length > 0;
  const letFormScroll = useEffectEvent((enabled: boolean) => props.scrollEnabled?.(enabled));
  useEffect(() => {
    if (!isListed) return;
    letFormScroll(false);
    return () => letFormScroll(true);
  }, [isListed]);

  const show = (text: string) => {
    const known = knownCompanies(text);
    setNames(known);
    setOpen(known.length > 0);
  };

  const { askAgain } = useReply({
    about: sought,
    ask: searchCompanies,
    onReply: (foundMore, text) => {
      show(text);
      if (!foundMore) dynamicToastInfo("No more Data");
    },
    // The register only helps with typing, so a failure is not shown: the field accepts any name.
    isSilent: true,
  });
  const searchAfterPause = useDebounce(setSought, pauseMs);

  const type = (text: string) => {
    setValue(text);
    setTyped(text);
    setSought(undefined);
    if (text === "") setOpen(false);
    if (text.length > 1) show(text);
    const needsSearch = text.length > 1 && knownCompanies(text).length === 0;
    searchAfterPause(needsSearch ? text : undefined);
  };

  const choose = (name: string) => {
    setSought(undefined);
    searchAfterPause(undefined);
    setTyped(name);
    setCompanyInfo(name, creditCodeOf(name));
    closeItem(!showItem);
    setOpen(false);
  };

  const scrolled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    const isAtEnd = left < layoutMeasurement.height / 10;
    if (!isAtEnd || names.length <= 8 || !typed) return;
    if (sought === typed) askAgain();
    else setSought(typed);
  };

  const height = Math.min(names.length, rowsInSight) * rowHeight;
  return (
    // The list covers the rows below instead of pushing them down.
    <View style={isListed && [styles.above, { marginBottom: -height }]}>
      <TavikInput
        ref={props.ref}
        title={datas.title}
        placeholder={datas.placeholder}
        desc={datas.desc}
        must={datas.must}
        value={typed ?? datas.value}
        handleOnChange={type}
        handleOnFocus={() => setOpen(true)}
      />
      {isListed && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={100}
          style={[styles.list, { height }]}
          onScroll={scrolled}
        >
          {names.map((name) => (
            <Pressable
              key={name}
              role="option"
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              onPress={() => choose(name)}
            >
              <Text numberOfLines={2} style={looks.label}>
                {name}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const rowHeight = 44;
/** The half row shows that there are more. */
const rowsInSight = 4.5;

const styles = StyleSheet.create({
  above: { zIndex: 10 },
  list: { flexGrow: 0, backgroundColor: colors.band, borderRadius: 2 },
  row: { height: rowHeight, justifyContent: "center", paddingHorizontal: 12 },
  pressed: { backgroundColor: colors.tint },
});
