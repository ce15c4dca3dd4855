import { useEffect, useEffectEvent, useState } from "react";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { failureName } from "#/common/store/savedRecord";
import { ConnectivityModule } from "#/connectivity-module";
import { countryApi } from "#/foundation/api/countries";
import { useReply } from "#/foundation/api/useReply";
import { useRetry } from "#/foundation/api/useRetry";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import { appSettings } from "#/foundation/settings/appSettings";
import { appActions } from "#/foundation/store/actions";
import { useAppDispatch } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";
import type { SystemParameterRow } from "#/foundation/store/records";
import { keyValue } from "#/platform/keyValue";

import { servedCountries } from "./servedCountries";

const countryKey = "SelectedCountry";

/** If the phone's storage can't be read, the store has the last country, too. */
const readCountry = () =>
  keyValue.get(countryKey).catch(() => mainStore.getState().login.area || null);

function storeCountry(code: string): void {
  keyValue.set(countryKey, code).catch((failure: unknown) => {
    console.warn("The country could not be stored.", failureName(failure));
  });
}

/**
 * The visitor's country: the stored one, else that of their IP address, which they confirm or change. `onKnown` is
 * called for each country that is set, and told whether the visitor has just confirmed it.
 */
export function useCountry(onKnown: (code: string, isNew: boolean) => void) {
  const onlyCountry = appSettings.isChinaApp ? "CN" : undefined;
  const dispatch = useAppDispatch();
  const isFocused = useIsScreenFocused();

  /** Undefined while the visitor has none. */
  const [code, setCode] = useState<string | undefined>(onlyCountry);
  /** The country that the question names. */
  const [named, setNamed] = useState<SystemParameterRow>();
  const [isAsking, setIsAsking] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  /** Until the first search for the visitor's country has ended. Further ones must not cover the page each time. */
  const [isSearching, setIsSearching] = useState(true);
  /** Whether the stored country was read. The served ones are searched only then. */
  const [isRead, setIsRead] = useState(false);

  const choose = (row: SystemParameterRow) => {
    setNamed(row);
    setCode(row.value);
    dispatch(appActions.setSelectCountry(row.country ?? row.value));
  };

  const [taken, setTaken] = useState<{ country: string; isNew: boolean }>();
  const takeUp = (country: string, isNew: boolean) => {
    setTaken({ country, isNew });
    dispatch(appActions.setArea(country));
    onKnown(country, isNew);
  };
  const disabledFeatures = useReply({
    about: taken,
    ask: ({ country }) => countryApi.getCustomParameter(country, "CONSUMER_DISABLED_FEATURES"),
    onReply: (disabled) => {
      dispatch(appActions.setConnectShow(disabled?.value !== "Connectivity"));
    },
    // After a failure the smart tools stay shown or hidden, as they were.
    isSilent: true,
  });

  const served = useReply({
    about: isRead || undefined,
    ask: servedCountries,
    onReply: (rows) => {
      dispatch(appActions.setCountryCode(rows.map(({ country, value }) => country ?? value)));
    },
    onFailure: () => setIsSearching(false),
  });
  const address = useReply({
    about: served.reply && "address",
    // A failure is an answer, too: repeated, it would ask the visitor again each time they return to the page.
    ask: () =>
      countryApi.getLocationIpInfo().then(
        ({ data }) => data.countryRegion ?? {},
        () => undefined,
      ),
    onReply: (found) => {
      setIsSearching(false);
      // Who has chosen a country before is asked only if there is no answer.
      if (onlyCountry || (code && found)) return;
      const row = served.reply?.find(({ country }) => country === found?.isoCode);
      if (row) choose(row);
      if (row || !found?.isoCode) setIsAsking(true);
    },
  });
  const { isoCode, name } = address.reply ?? {};

  const arrive = useEffectEvent((stored: string | null) => {
    if (isRead) return;
    const known = onlyCountry ?? stored ?? undefined;
    setIsRead(true);
    setCode(known);
    if (onlyCountry) storeCountry(onlyCountry);
    if (known) takeUp(known, false);
  });

  useEffect(() => {
    if (isFocused) void readCountry().then(arrive);
  }, [isFocused]);

  // Set at once, without waiting for the storage: a login or the smart tools may call the country's servers before.
  useEffect(() => {
    if (!isFocused || !onlyCountry) return;
    dispatch(appActions.setArea(onlyCountry));
    ConnectivityModule.setCountry(onlyCountry);
  }, [isFocused, onlyCountry, dispatch]);

  useRetry(isFocused && isRead, served);

  const isCovered = useTimeLimit(
    isLoading ||
      (isRead && !code && isSearching) ||
      (taken?.isNew === true && disabledFeatures.isWaiting),
  );

  return {
    code,
    named,
    /** Where the phone's internet address lies, once that is known. */
    region: isoCode
      ? { isoCode, name, isServed: served.reply?.some(({ country }) => country === isoCode) }
      : undefined,
    isAsking,
    isLoading: isCovered,
    setIsLoading,
    choose,
    /** Takes the country out of the question, so that it has to be answered again. */
    forgetName: () => setNamed(undefined),
    confirm: () => {
      if (!code) return;
      setIsAsking(false);
      takeUp(code, true);
      ConnectivityModule.setCountry(code);
      storeCountry(code);
    },
  };
}
