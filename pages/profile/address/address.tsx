import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { useReply } from "#/foundation/api/useReply";
import { usePlaces } from "#/foundation/member/usePlaces";
import { showHint } from "#/foundation/overlays/showHint";
import { ShowSelect } from "#/foundation/overlays/showSelect";
import { useAppSelector } from "#/foundation/store/hooks";
import type { ConsumerInfo } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Divider } from "#/foundation/widgets/divider";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { ChangeInput } from "../fields/changeInput";
import { Fields } from "../fields/fields";
import { markIfComplete, saveMember, storedMember, tellUnsaved } from "../memberSaving";
import {
  type AddressRow,
  labelOf,
  mistakeIn,
  rowsOf,
  type TextRow,
  typingOf,
  valueOf,
  withText,
} from "./addressRows";

/** Where the member lives. Each part is saved by itself. */
export function Address() {
  const member = useAppSelector(({ login }) => login.consumerInfo);
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo />
      <TavikTitle title={I18n.t("profile.address_title")} />
      {member && <MemberAddress key={member.id} member={member} />}
    </View>
  );
}

type Change = (stored: ConsumerInfo) => ConsumerInfo;

function MemberAddress({ member }: { member: ConsumerInfo }) {
  const { id, states, province } = member;
  const [typed, setTyped] = useState<TextRow>();
  const places = usePlaces({ country: states, province });
  const { opened: chosen } = places;
  const close = () => {
    setTyped(undefined);
    places.close();
  };

  const { send } = useReply({
    ask: (change: Change) =>
      saveMember(id, { change: (stored) => markIfComplete(change(stored)), keepsRest: true }),
    onReply: close,
    // What has not been stored stays in the dialog, to be corrected or sent again.
    onFailure: tellUnsaved,
    holdsEverything: true,
  });
  const save = (change: Change) => {
    const stored = storedMember(id);
    const mistake = stored && mistakeIn(change(stored));
    if (mistake) showHint(mistake);
    else send(change);
  };

  const open = (row: AddressRow) => {
    if (row === "province" || row === "city") places.open(row);
    else if (row !== "states") setTyped(row);
  };

  return (
    <View style={styles.page}>
      <ScrollView>
        <View style={styles.rows}>
          {rowsOf(member).map((row) => (
            <Fields
              key={row}
              label={labelOf(row, member)}
              value={valueOf(row, member)}
              showIcon={row !== "states"}
              onPress={row === "states" ? undefined : () => open(row)}
            />
          ))}
        </View>
        <Divider />
      </ScrollView>
      {typed && (
        <ChangeInput
          label={labelOf(typed, member)}
          value={valueOf(typed, member)}
          {...typingOf(typed, member)}
          onSave={(text) => save((stored) => withText(stored, typed, text.trim()))}
          onHide={close}
        />
      )}
      {chosen && (
        <ShowSelect
          label={labelOf(chosen, member)}
          options={places.options[chosen]}
          chosen={places.options[chosen].find(({ text }) => text === member[chosen])?.value}
          onSave={(place) => save((stored) => ({ ...stored, ...place }))}
          onHide={places.close}
        />
      )}
      {places.isWaiting && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingHorizontal: 16 },
});
