import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { keptTogether } from "#/common/text/numberOrder";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { Text } from "#/common/widgets/text";
import { type SellerRecord, registrationApi } from "#/foundation/api/registration";
import { useReply } from "#/foundation/api/useReply";
import { replaceEmoji } from "#/foundation/format/emoji";
import type { SellerSelection } from "#/foundation/navigation/params/registration";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { addressLine } from "#/foundation/text/placeNames";
import { Trans } from "#/foundation/text/Trans";
import { DebounceButton } from "#/foundation/widgets/debounceButton";
import { Input } from "#/foundation/widgets/input";
import { LoadingCircle } from "#/foundation/widgets/loadingCircle";
import { SearchBar } from "#/foundation/widgets/searchBar";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikModal } from "#/foundation/widgets/tavikModal";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { KeyboardScroll } from "#/platform/keyboard";
import { scaleSizeW } from "#/platform/screen";

import { cutAtMatches } from "./sellerSelection";

const pauseMs = 1000;

/** Finds the seller of a tool, or takes the name of one that is not known. */
export function SellerSelect() {
  const navigation = useAppNavigation();
  const { value = "", onSelectHandle } = useRouteParams<"sellerSelect">() ?? {};
  const [searched, setSearched] = useState(value);
  const [typedSeller, setTypedSeller] = useState<string>();
  const { sellers, isWaiting, isAnswered, clear } = useSellers(searched);
  const isFound = sellers.length > 0;
  const unknownSeller = isAnswered ? "registration.seller_select_notfound_tips_line1" : undefined;
  const outcome = isFound ? "registration.seller_select_tips_line1" : unknownSeller;

  const choose = (choice: SellerSelection) => {
    if (!onSelectHandle || !navigation.isFocused()) return;
    onSelectHandle(choice);
    navigation.goBack();
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle
        title={I18n.t("registration.register_title")}
        step={I18n.t("registration.from_seller")}
      />
      <SearchBar
        autoFocus={value === ""}
        placeholder={I18n.t("registration.seller_select_placeholder")}
        text={searched}
        clean={replaceEmoji}
        onChange={(text) => {
          setSearched(text);
          if (!text.trim()) clear();
        }}
      />
      <KeyboardScroll contentContainerStyle={styles.content}>
        <LiveRegion text={outcome && I18n.t(outcome)}>
          {searched !== "" && (
            <Hint outcome={outcome} isFound={isFound} onType={() => setTypedSeller(searched)} />
          )}
        </LiveRegion>
        {/* Not the overlay: the member may go on typing. */}
        {isWaiting && <LoadingCircle style={styles.wait} />}
        {sellers.map((seller) => (
          <SellerCell
            key={seller.id}
            seller={seller}
            searched={searched}
            onPress={() => choose({ type: "select", value: seller })}
          />
        ))}
      </KeyboardScroll>
      <TavikModal visible={typedSeller !== undefined} onBack={() => setTypedSeller(undefined)}>
        <View style={styles.dialog}>
          <Input
            hideLabel
            label={I18n.t("registration.from_seller")}
            editable
            autoFocus
            textAlign="center"
            value={typedSeller ?? ""}
            clean={replaceEmoji}
            onChangeText={setTypedSeller}
          />
          <DebounceButton
            title={I18n.t("common.confirm")}
            onPress={() => {
              setTypedSeller(undefined);
              choose({ type: "input", value: typedSeller ?? "" });
            }}
          />
          <DebounceButton
            title={I18n.t("common.cancel")}
            style={styles.cancel}
            onPress={() => setTypedSeller(undefined)}
          />
        </View>
      </TavikModal>
    </View>
  );
}

/** The first sellers that match, once the typing has paused. Those found before stay until the reply is there. */
function useSellers(searched: string) {
  const country = useAppSelector((state) => state.login.consumerInfo?.country ?? "");
  const [found, setFound] = useState<{ text?: string; sellers: SellerRecord[] }>(nobody);
  const [settled, setSettled] = useState(searched);
  useEffect(() => {
    const pause = setTimeout(() => setSettled(searched), pauseMs);
    return () => clearTimeout(pause);
  }, [searched]);
  const { isWaiting } = useReply({
    about: settled === searched && searched.trim() !== "" ? searched : undefined,
    ask: async (text) =>
      (await registrationApi.searchSellerName(country, text)).data.dataList ?? [],
    onReply: (sellers, text) => setFound({ text, sellers }),
    // The seller can be typed in.
    isSilent: true,
  });
  return {
    isWaiting,
    sellers: found.sellers,
    /** The search for this very text is over. Until then nobody knows whether there is such a seller. */
    isAnswered: found.text === searched,
    clear: () => setFound(nobody),
  };
}

const nobody = { sellers: [] };

interface HintProps {
  /** What the search has brought, as far as it is known. */
  outcome: TextKey | undefined;
  isFound: boolean;
  onType: () => void;
}

function Hint({ outcome, isFound, onType }: HintProps) {
  const here = `<here>${I18n.t("message.here")}</here>`;
  return (
    <View style={[styles.hint, isFound && lines.below]}>
      {outcome && <Text style={styles.tip}>{I18n.t(outcome)}</Text>}
      <Text style={styles.tip}>
        {isFound ? (
          I18n.t("registration.seller_select_tips_line2")
        ) : (
          <Trans
            i18nKey="registration.seller_select_notfound_tips_line2"
            values={{ here }}
            components={{ here: <Text role="link" style={looks.link} onPress={onType} /> }}
          />
        )}
      </Text>
    </View>
  );
}

interface SellerCellProps {
  seller: SellerRecord;
  searched: string;
  onPress: () => void;
}

function SellerCell({ seller, searched, onPress }: SellerCellProps) {
  const { name, code, phoneNumber, businessRegistration, address, city, state } = seller;
  const lines = [
    ["registration.seller_code", code],
    ["registration.phone", phoneNumber],
    ["userRegistration.company_registration_number", businessRegistration],
    ["profile.address", addressLine(address, city, state)],
  ] as const;
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
      onPress={onPress}
    >
      <Text style={styles.name}>
        <Highlighted text={name} searched={searched} />
      </Text>
      {lines.map(([label, text = ""]) => (
        <Text key={label} style={styles.line}>
          {`${I18n.t(label)}: `}
          {keptTogether(<Highlighted text={text ?? ""} searched={searched} />)}
        </Text>
      ))}
    </Pressable>
  );
}

const Highlighted = ({ text, searched }: { text: string; searched: string }) =>
  cutAtMatches(text, searched).map((piece, at) =>
    at % 2 === 1 ? (
      <Text key={at} style={styles.match}>
        {piece}
      </Text>
    ) : (
      piece
    ),
  );

const styles = StyleSheet.create({
  content: { paddingBottom: 32 },
  wait: { padding: 24 },
  hint: { paddingHorizontal: scaleSizeW(16), paddingVertical: 14, gap: 4 },
  tip: { ...looks.label, color: colors.quietText },
  cell: { ...lines.below, paddingHorizontal: scaleSizeW(16), paddingVertical: 14, gap: 2 },
  pressed: { backgroundColor: colors.tint },
  name: { ...looks.body, ...looks.bold, marginBottom: 4 },
  line: { ...looks.label, color: colors.quietText },
  match: { color: colors.accent },
  dialog: { padding: 20, gap: 12 },
  cancel: { borderColor: colors.onDark },
});
