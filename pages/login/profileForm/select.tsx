import {
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { useState } from "react";
import { ScrollView } from "react-native";

import { globalStyleSheet } from "../../../foundation/styles/globalStyleSheet";
import { I18n } from "../../../foundation/text/I18n";
import { ChoiceHeader } from "./choiceHeader";
import { ChoiceRow } from "./choiceRow";

interface Option {
  description: string;
  /** The description in the member's language. */
  descs?: string;
  name?: string;
}

interface SelectParams {
  /** Place of the form's row; 0 is the user type. */
  id: number;
  title: string;
  array: readonly Option[];
  /** The current choice; -1 when it is not among the options. */
  index: number;
  item?: Option;
  pName: string;
}

/** Picks one option for the first profile. */
export function Select() {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { id, title, array, index, item, pName } =
    useRoute<RouteProp<{ Select: SelectParams }>>().params;
  const [chosen, setChosen] = useState({ index, item });
  const isUserType = id === 0;
  const notes = I18n.t("userRegistration.user_desc");

  return (
    <ScrollView style={globalStyleSheet.container} stickyHeaderIndices={[0]}>
      <ChoiceHeader
        title={title}
        onBack={() => navigation.navigate("Register", { id })}
        onSave={() => navigation.navigate("Register", { index: id, item: chosen.item, pName })}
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
