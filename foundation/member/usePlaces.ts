import { useState } from "react";

import { countryApi } from "../api/countries";
import type { ConsumerInfo } from "../store/records";
import { useChoices } from "./useChoices";

type Place = Pick<ConsumerInfo, "province" | "provinceid" | "city" | "cityid">;

/** An option, and the fields that choosing it changes. */
interface PlaceOption {
  text: string;
  value: Place;
}

type PlaceRow = "province" | "city";

interface Address {
  /** The country's code. Without one there is nothing to choose. */
  country?: string;
  /** The name of the current state. */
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

/** The options for the state and the city of an address. */
export function usePlaces({ country, province }: Address) {
  const [opened, setOpened] = useState<PlaceRow>();

  const provinces = useChoices(country || undefined, loadProvinces);
  const idIn = (rows: typeof provinces.rows) => rows?.find(({ name }) => name === province)?.id;
  const provinceId = idIn(provinces.rows);
  const cities = useChoices(provinceId, loadCities);

  const options: Record<PlaceRow, readonly PlaceOption[]> = {
    province: (provinces.rows ?? []).map(({ id, name }) => ({
      text: name,
      value: {
        province: name,
        provinceid: id,
        // Another state has other cities, so clear the city.
        ...(name !== province && { city: "", cityid: "" }),
      },
    })),
    city: cities.rows ?? [],
  };

  return {
    options,
    /** Whether a row has no options, so that its value has to be typed. */
    isTyped: {
      province: provinces.rows?.length === 0,
      city:
        cities.rows?.length === 0 ||
        (provinces.rows !== undefined &&
          provinceId === undefined &&
          (!!province || !provinces.rows.length)),
    },
    /** The row whose options are shown. */
    opened,
    /** A press is waiting for its options. */
    isWaiting: provinces.isPressed || cities.isPressed,
    open: (row: PlaceRow) =>
      provinces.open((rows) => {
        // Without a state there are no cities yet, so ask for the state first.
        if (row === "province" || !province) setOpened("province");
        else if (idIn(rows) !== undefined) cities.open(() => setOpened(row));
      }),
    close: () => setOpened(undefined),
  };
}
