import { useEffect, useEffectEvent, useRef, useState } from "react";

import { ConnectivityModule } from "../../../connectivity-module";
import { countryApi } from "../../../foundation/api/countries";
import { usePatience } from "../../../foundation/api/usePatience";
import { useReply } from "../../../foundation/api/useReply";
import { useInSight } from "../../../common/overlays/layers";
import { useAppNavigation, useRouteParams } from "../../../foundation/navigation/useAppNavigation";
import { appSettings } from "../../../foundation/settings/appSettings";
import { appActions } from "../../../foundation/store/actions";
import { useAppDispatch } from "../../../foundation/store/hooks";
import type { SystemParameterRow } from "../../../foundation/store/records";
import { keyValue } from "../../../platform/keyValue";
import { nameOf } from "./servedCountries";

const pollMs = 2000;
/** Phones keep five connections to a server, and a login needs some of them while the search gets no answer. */
const mostCalls = 3;
const countryKey = "SelectedCountry";

export interface Region {
  isoCode: string;
  name?: string;
}

const readCountry = () => keyValue.get(countryKey).catch(() => null);

function storeCountry(code: string): void {
  keyValue.set(countryKey, code).catch((failure: unknown) => {
    console.warn("The country could not be stored.", nameOf(failure));
  });
}

/**
 * Which country the visitor belongs to: the stored one, else the one of their internet address, which they confirm
 * or change. `onKnown` hears of each country that is taken up, and whether the visitor has just confirmed it.
 */
export function useCountry(onKnown: (code: string, isNew: boolean) => void) {
  const onlyCountry = appSettings.isChinaApp ? "CN" : undefined;
  const navigation = useAppNavigation<"loginPage">();
  const params = useRouteParams<"loginPage">();
  const dispatch = useAppDispatch();
  const inSight = useInSight();

  const [code, setCode] = useState<string | undefined>(onlyCountry);
  /** The country that the question names. */
  const [named, setNamed] = useState<SystemParameterRow>();
  const [isAsking, setIsAsking] = useState(false);
  /** Where the phone's internet address lies, once that is known. */
  const [region, setRegion] = useState<Region & { isServed: boolean }>();
  const [isLoading, setIsLoading] = useState(false);

  const [isSearching, setIsSearching] = useState(true);
  /** The search for the served countries. It is over with its first answer; what others bring comes too late. */
  const search = useRef<{ tries: number; calls: number } | undefined>({ tries: 0, calls: 0 });

  const choose = (row: SystemParameterRow) => {
    setNamed(row);
    setCode(row.value);
    dispatch(appActions.setSelectCountry(row.country ?? row.value));
  };

  const [taken, setTaken] = useState<string>();
  const takeUp = (country: string, isNew: boolean) => {
    setTaken(country);
    dispatch(appActions.setArea(country));
    onKnown(country, isNew);
  };
  const disabledFeatures = useReply({
    about: taken,
    ask: (country) => countryApi.getCustomParameter(country, "CONSUMER_DISABLED_FEATURES"),
    onReply: (disabled) => {
      dispatch(appActions.setConnectShow(disabled?.value !== "Connectivity"));
    },
    // The tools' part stays offered, or not, as it was.
    isSilent: true,
  });
  const isCovered = usePatience(isLoading || disabledFeatures.isWaiting);

  const checkAddress = async (served: readonly SystemParameterRow[], stored: string) => {
    const isOpen = !onlyCountry && !stored;
    try {
      const { countryRegion } = (await countryApi.getLocationIpInfo()).data;
      const { isoCode, name } = countryRegion ?? {};
      const row = served.find(({ country }) => country === isoCode);
      if (isoCode) setRegion({ isoCode, name, isServed: row !== undefined });
      if (isOpen && row) choose(row);
      if (isOpen && (row || !isoCode)) setIsAsking(true);
    } catch {
      // China's app serves no other country, so there is nothing to ask.
      if (!onlyCountry) setIsAsking(true);
    }
  };

  const ask = useEffectEvent(async () => {
    const mine = search.current;
    if (!mine || mine.calls === mostCalls) return;
    const isFirst = mine.tries++ === 0;
    if (isFirst) setIsLoading(true);
    if (onlyCountry) storeCountry(onlyCountry);
    const stored = onlyCountry ?? (await readCountry()) ?? "";
    if (isFirst && stored) {
      setCode(stored);
      takeUp(stored, false);
    }
    mine.calls++;
    try {
      const served = (await countryApi.getCountryList()).data.data ?? [];
      // Without any country the servers would refuse everybody.
      if (search.current !== mine || served.length === 0) return;
      search.current = undefined;
      setIsSearching(false);
      dispatch(appActions.setCountryCode(served.map(({ country, value }) => country ?? value)));
      await checkAddress(served, stored);
    } catch {
      // The next try follows.
    } finally {
      mine.calls--;
      setIsLoading(false);
    }
  });

  const searchAgain = useEffectEvent(() => {
    if (search.current) return;
    search.current = { tries: 0, calls: 0 };
    setNamed(undefined);
    if (!onlyCountry) setCode(undefined);
    setIsSearching(true);
  });

  const comesFromList = useEffectEvent(() => {
    if (!params?.reFreshGps) return false;
    navigation.setParams({ reFreshGps: false });
    return true;
  });

  // A login can begin before the search does, or the tools be opened. Their calls go to the country's own servers.
  useEffect(() => {
    if (!inSight || !onlyCountry) return;
    dispatch(appActions.setArea(onlyCountry));
    ConnectivityModule.setCountry(onlyCountry);
  }, [inSight, onlyCountry, dispatch]);

  useEffect(() => {
    if (!inSight || comesFromList()) return;
    if (!isSearching) {
      // A login can end with the account belonging to another country; the stored one is empty then.
      void readCountry().then((stored) => {
        if (stored === "") searchAgain();
      });
      return;
    }
    const timer = setInterval(() => void ask(), pollMs);
    return () => clearInterval(timer);
  }, [inSight, isSearching]);

  // Who is quick with the login button takes the country along that they chose before.
  useEffect(() => {
    void readCountry().then((stored) => {
      if (stored) setCode((chosen) => chosen ?? stored);
    });
  }, []);

  return {
    code,
    named,
    region,
    isAsking,
    isLoading: isCovered,
    setIsLoading,
    choose,
    /** The question no longer names a country, and so has to be answered again. */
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
