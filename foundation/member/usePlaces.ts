import { useState } from "react";

import { countryApi } from "../api/countries";
import { useReply } from "../api/useReply";
import type { ConsumerInfo } from "../store/records";
import { I18n } from "../text/I18n";

type Place = Pick<ConsumerInfo, "province" | "provinceid" | "city" | "cityid">;

/** One thing to choose, with what the choice changes. */
interface PlaceOption {
  text: string;
  value: Place;
}

type PlaceRow = "province" | "city";

interface Address {
  /** Its code. Without one there is nothing to choose. */
  country?: string;
  /** The name of the present one. */
  province?: string;
}

async function loadProvinces(country: string): Promise<{ id: number | string; name: string }[]> {
  const { data } = await countryApi.getProvinces(country);
  return data.map(({ id, provinceid = id, province }) => ({ id: provinceid, name: province }));
}

async function loadCities(provinceId: number | string): Promise<PlaceOption[]> {
  const { data } = await countryApi.getCities(provinceId);
  return data.map(({ city, cityid = "" }) => ({ text: city, value: { city, cityid } }));
}

/**
 * The choices for the state and the city of an address. Both lists are asked for before they are needed; a press on a
 * row waits for its list, and asks again for one that has failed.
 */
export function usePlaces({ country, province }: Address) {
  const [pressed, setPressed] = useState<PlaceRow>();
  // Nobody misses a list before it is to be opened.
  const failure = {
    isSilent: pressed === undefined,
    failureText: I18n.t("errorCode.unExceptionError"),
  };

  const provinces = useReply({ about: country || undefined, ask: loadProvinces, ...failure });
  const present = provinces.reply?.find(({ name }) => name === province);
  const cities = useReply({ about: present?.id, ask: loadCities, ...failure });

  const options: Record<PlaceRow, PlaceOption[]> = {
    province: (provinces.reply ?? []).map(({ id, name }) => ({
      text: name,
      value: {
        province: name,
        provinceid: id,
        // Another state has other cities.
        ...(name !== province && { city: "", cityid: "" }),
      },
    })),
    city: cities.reply ?? [],
  };
  const opened = pressed && options[pressed].length > 0 ? pressed : undefined;
  const isWaiting = provinces.isWaiting || cities.isWaiting;

  return {
    options,
    /** Whether a row has no list to choose from, so that its text is typed. */
    isTyped: {
      province: provinces.reply?.length === 0,
      city:
        cities.reply?.length === 0 ||
        (provinces.reply !== undefined && !present && (!!province || !provinces.reply.length)),
    },
    /** The row whose options are to be shown. */
    opened,
    /** A press waits for its list. */
    isWaiting: pressed !== undefined && !opened && isWaiting,
    open: (row: PlaceRow) => {
      setPressed(row);
      if (isWaiting) return;
      if (!provinces.reply) provinces.askAgain();
      else if (present && !cities.reply) cities.askAgain();
    },
    close: () => setPressed(undefined),
  };
}
