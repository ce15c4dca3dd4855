import { useState } from "react";
import { ScrollView } from "react-native";

import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";

import { ChoiceHeader } from "./choiceHeader";
import { ChoiceRow } from "./choiceRow";

/** Picks one option for the first profile. */
export function Select() {
  const navigation = useAppNavigation();
  const { id, title, array, index, item, pName } = useRouteParams<"Select">();
  const [chosen, setChosen] = useState({ index, item });
  const isUserType = id === 0;
  const notes = I18n.t("userRegistration.user_desc");

  return (
    <ScrollView style={globalStyleSheet.container} stickyHeaderIndices={[0]}>
      <ChoiceHeader
        title={title}
        onBack={() => navigation.returnTo("Register")}
        onSave={() => navigation.returnTo("Register", { index: id, item: chosen.item, pName })}
      />
      {array.map((option, at) => (
        <ChoiceRow
          key={option.description}
          label={(isUserType && option.descs) || option.description}
          note={isUserType ? notes[option.name ?? ""] : undefined}
          isChosen={at === chosen.index}
          isHighlighted={isUserType}
          onPress={() => setChosen({ index: at, item: option })}
        />
      ))}
    </ScrollView>
  );
}
