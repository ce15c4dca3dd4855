import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import type { ConsumerType } from "#/foundation/api/member";
import { gendersIn } from "#/foundation/member/genders";
import { getLocalUserType } from "#/foundation/member/profile";
import { isMandatory, type RowName, rowsFor, rowTitle } from "#/foundation/member/profileRows";
import { companyNumberInput, type useCompanyOfTaxNumber } from "#/foundation/member/taxNumber";
import type { useTrades } from "#/foundation/member/useTrades";
import type { ProfileOption } from "#/foundation/navigation/params/login";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { traitsOf } from "#/foundation/settings/countries";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n, type TextKey } from "#/foundation/text/I18n";
import { AutoComplete } from "#/foundation/widgets/autoComplete";
import { DatePicker } from "#/foundation/widgets/datePicker";
import { Mistake } from "#/foundation/widgets/mistake";
import { TavikInput } from "#/foundation/widgets/tavikInput";
import type { FieldRef } from "#/platform/fieldFocus/contract";

import { kindOf, type Profile } from "./profile";

const userTypeNotes: Readonly<Record<string, TextKey>> = {
  "Private User": "userRegistration.private_user_desc",
  "Professional User": "userRegistration.professional_user_desc",
  "Corporate User": "userRegistration.corporate_user_desc",
};

const sampleNumber = "123456-A";

interface ProfileRowsProps {
  profile: Profile;
  consumer: ConsumerInfo;
  userTypes: readonly ConsumerType[];
  trades: ReturnType<typeof useTrades>;
  /** The company that belongs to the tax number, in countries that look it up. */
  company: ReturnType<typeof useCompanyOfTaxNumber>;
  change: (part: Partial<Profile>) => void;
  refOf: (row: RowName) => FieldRef;
  /** The list of company names scrolls in place of the form while it is open. */
  onListOpen: (isOpen: boolean) => void;
}

/** The rows that the member's type and country call for. */
export function ProfileRows(props: ProfileRowsProps) {
  const { profile, consumer, company, change } = props;
  const { country } = consumer;
  const { findsCompanyByName, findsCompanyByTaxNumber } = traitsOf(country);
  const kind = kindOf(profile, country);
  const choose = useChoiceLists(props);
  const [isPickingDate, setIsPickingDate] = useState(false);

  const draw = (row: RowName) => {
    const title = rowTitle(row, kind);
    const common = { ref: props.refOf(row), title, must: isMandatory(row, kind) };
    switch (row) {
      case "consumerTypeId": {
        const type = profile.userType?.description ?? "";
        const note = userTypeNotes[type];
        return (
          <TavikInput
            {...common}
            t="select"
            value={getLocalUserType(type)}
            desc={note && I18n.t(note)}
            gotoSelect={choose.userType}
          />
        );
      }
      case "name":
        return (
          <TavikInput
            {...common}
            value={profile.name}
            placeholder={I18n.t("userRegistration.name_tips")}
            handleOnChange={(name) => change({ name })}
          />
        );
      case "firmName":
        if (findsCompanyByName) return <CompanySearch {...props} {...common} />;
        return (
          <TavikInput
            {...common}
            value={profile.firmName}
            placeholder={I18n.t("userRegistration.company_name_placehodler")}
            editable={!findsCompanyByTaxNumber}
            handleOnChange={(firmName) => change({ firmName })}
          />
        );
      case "gstNumber": {
        const input = companyNumberInput(country);
        return (
          <>
            <TavikInput
              {...common}
              {...input}
              value={input.clean(profile.gstNumber)}
              placeholder={sampleNumber}
              handleOnChange={(gstNumber) => {
                company.type();
                // The company's name belongs to the old number only.
                change({ gstNumber, ...(findsCompanyByTaxNumber && { firmName: "" }) });
              }}
              onBlur={company.leave}
            />
            <Mistake text={company.isWrong ? I18n.t("userRegistration.invalid_gst") : undefined} />
          </>
        );
      }
      case "email":
        return (
          <TavikInput
            {...common}
            value={profile.email ?? ""}
            placeholder={I18n.t("userRegistration.email_tips")}
            keyboardType="email-address"
            handleOnChange={(email) => change({ email })}
          />
        );
      case "gender": {
        const chosen = gendersIn(country).find(({ id }) => id === profile.gender);
        return (
          <TavikInput
            {...common}
            t="select"
            value={chosen?.description}
            gotoSelect={choose.gender}
          />
        );
      }
      case "birthday":
        return (
          <TavikInput
            {...common}
            t="date"
            value={profile.birthday?.toReversed().join("-")}
            handleOnChange={() => setIsPickingDate(true)}
          />
        );
      case "tradeId":
        return (
          <TavikInput
            {...common}
            t="select"
            value={profile.trade?.description}
            gotoSelect={choose.trade}
          />
        );
    }
  };

  return (
    <View>
      {rowsFor(kind).map((row) => (
        <View key={row} style={row === "firmName" && styles.above}>
          {draw(row)}
        </View>
      ))}
      {isPickingDate && (
        <DatePicker
          title={rowTitle("birthday", kind)}
          isBirthday
          defaultValue={profile.birthday}
          outputDate={(birthday) => {
            change({ birthday });
            setIsPickingDate(false);
          }}
          cancelBir={() => setIsPickingDate(false)}
        />
      )}
    </View>
  );
}

/** Opens the list of a row. Its choice comes back in the parameters of this page. */
function useChoiceLists({ profile, consumer, userTypes, trades }: ProfileRowsProps) {
  const navigation = useAppNavigation();
  const kind = kindOf(profile, consumer.country);

  /** Which row a list belongs to. */
  const placeOf = <Row extends RowName>(row: Row) => ({
    id: rowsFor(kind).indexOf(row),
    title: rowTitle(row, kind),
    pName: row,
  });

  /** Without a choice the first option is proposed. */
  const select = (
    row: "consumerTypeId" | "gender",
    array: readonly ProfileOption[],
    chosen: number | undefined,
  ) => {
    const index = chosen === undefined ? 0 : array.findIndex(({ id }) => id === chosen);
    navigation.navigate("Select", { ...placeOf(row), array, index, item: array[index] });
  };

  return {
    userType: () => {
      const types = userTypes.map((type) => ({
        ...type,
        descs: getLocalUserType(type.description),
      }));
      select("consumerTypeId", types, profile.userType?.id);
    },
    gender: () => select("gender", gendersIn(consumer.country), profile.gender),
    trade: () =>
      trades.open((array) =>
        navigation.navigate("levelSelect", {
          ...placeOf("tradeId"),
          array,
          tradeDetail: profile.trade,
          popPage: "Register",
        }),
      ),
  };
}

/** Suggests names from the trade register. */
function CompanySearch(props: ProfileRowsProps & { ref: FieldRef; title: string; must: boolean }) {
  const { ref, profile, change, onListOpen, title, must } = props;
  const [isOpen, setIsOpen] = useState(false);
  /** Used as a key: a new search field has its list closed. */
  const [closings, setClosings] = useState(0);
  return (
    <>
      {isOpen && (
        <Pressable
          aria-hidden
          tabIndex={-1}
          style={styles.beside}
          onPress={() => setClosings(closings + 1)}
        />
      )}
      <AutoComplete
        key={closings}
        ref={ref}
        datas={{
          id: "firmName",
          title,
          must,
          value: profile.firmName,
          placeholder: I18n.t("userRegistration.company_name_placehodler"),
        }}
        setValue={(firmName) => change({ firmName })}
        setCompanyInfo={(firmName, gstNumber = "") => change({ firmName, gstNumber })}
        closeItem={() => undefined}
        scrollEnabled={(formScrolls) => {
          setIsOpen(!formScrolls);
          onListOpen(!formScrolls);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // The company names lie over the rows below.
  above: { zIndex: 1 },
  beside: {
    position: "absolute",
    top: -2000,
    bottom: -2000,
    left: -100,
    right: -100,
    cursor: "auto",
  },
});
