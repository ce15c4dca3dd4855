import { memo, useCallback, useMemo, useRef, useState } from "react";
import { type FlatList, Image, Pressable, StyleSheet, View } from "react-native";

import infoOutlineMobile from "#/assets/images/Info_outline_mobile.png";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { colorCodes } from "#/common/looks/palettes";
import { looks } from "#/common/looks/text";
import { fingerHeight } from "#/common/looks/touch";
import { Text } from "#/common/widgets/text";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { appSettings } from "#/foundation/settings/appSettings";
import type { SystemParameterRow } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { countryName } from "#/foundation/text/placeNames";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { SearchBar } from "#/foundation/widgets/searchBar";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { type CountryEntry, findCountries, indexCountries } from "./countryIndex";
import { getCountryList } from "./servedCountries";

/** A country that only testers may choose. */
const testCountry = "AK";

async function loadCountries() {
  const rows = await getCountryList();
  const isProduction = appSettings.currentEnv.env === "prod";
  return singlePage(
    rows
      .filter(({ value }) => !isProduction || value !== testCountry)
      .map((row) => ({ ...row, description: countryName(row.value, row.description) })),
  );
}

/** All served countries, for a visitor whose own was not found or is another. */
export function CountryList() {
  const navigation = useAppNavigation();
  const { onChangeCountrySelect } = useRouteParams<"countryList">();
  const [text, setText] = useState("");
  const list = useRef<FlatList<CountryEntry>>(null);

  const countries = usePages({
    load: loadCountries,
    // The empty list shows the reason.
    isSilent: true,
    keyOf: ({ value, country }) => `${value} ${country ?? ""}`,
  });
  const all = useMemo(() => indexCountries(countries.rows), [countries.rows]);
  const found = useMemo(() => findCountries(all, text), [all, text]);

  const choose = useCallback(
    (country: SystemParameterRow) => {
      onChangeCountrySelect(country);
      navigation.returnTo("loginPage");
    },
    [navigation, onChangeCountrySelect],
  );

  return (
    <View style={globalStyleSheet.container}>
      <TavikTitle title={I18n.t("login.country_list.choose")} />
      <View style={styles.banner}>
        <Image source={infoOutlineMobile} style={styles.info} />
        <Text style={styles.bannerText}>{I18n.t("login.ipCountry.countrylist_top_banner")}</Text>
      </View>
      <SearchBar
        placeholder={I18n.t("login.country_list.placeholder")}
        text={text}
        onChange={setText}
      />
      <View style={styles.rest}>
        <PagedList
          ref={list}
          pages={countries}
          data={found}
          keyExtractor={(_entry, at) => String(at)}
          getItemLayout={(_data, index) => ({
            length: rowHeight,
            offset: index * rowHeight,
            index,
          })}
          windowSize={7}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) =>
            item.country ? (
              <Country country={item.country} onChoose={choose} />
            ) : (
              <Text role="heading" style={styles.letter}>
                {item.letter}
              </Text>
            )
          }
        />
        {text === "" && (
          <View style={styles.index}>
            {all.map((entry, index) =>
              entry.country ? null : (
                <Pressable
                  key={entry.letter}
                  aria-hidden
                  tabIndex={-1}
                  style={styles.jump}
                  onPress={() => list.current?.scrollToIndex({ index })}
                >
                  <Text style={styles.jumpLetter}>{entry.letter}</Text>
                </Pressable>
              ),
            )}
          </View>
        )}
        {countries.isLoading && <Loading />}
      </View>
    </View>
  );
}

interface CountryProps {
  country: SystemParameterRow;
  onChoose: (country: SystemParameterRow) => void;
}

/** Memoized, because the list renders all its rows again whenever it adds some. */
const Country = memo(function Country({ country, onChoose }: CountryProps) {
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.country, pressed && styles.pressed]}
      onPress={() => onChoose(country)}
    >
      <Text numberOfLines={1} style={looks.body}>
        {country.description}
      </Text>
    </Pressable>
  );
});

const rowHeight = 45;

const styles = StyleSheet.create({
  banner: {
    minHeight: 53,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colorCodes.YELLOW_BG,
  },
  info: { width: 16, height: 16 },
  bannerText: { ...looks.label, flex: 1 },
  rest: { flex: 1 },
  country: {
    ...lines.below,
    height: rowHeight,
    justifyContent: "center",
    paddingLeft: 16,
    paddingRight: 48,
  },
  pressed: { backgroundColor: colors.tint },
  letter: {
    ...looks.label,
    ...looks.bold,
    height: rowHeight,
    lineHeight: rowHeight,
    paddingLeft: 16,
    color: colors.quietText,
    backgroundColor: colors.paleGround,
  },
  index: {
    position: "absolute",
    top: 8,
    right: 0,
    bottom: 8,
    justifyContent: "center",
    pointerEvents: "box-none",
  },
  // Shrinks, so that all letters of the alphabet fit.
  jump: {
    flexShrink: 1,
    width: fingerHeight,
    height: fingerHeight,
    alignItems: "center",
    justifyContent: "center",
  },
  jumpLetter: { ...looks.hint, ...looks.medium, color: colors.primary },
});
