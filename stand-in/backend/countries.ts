import type { Country } from "./records";
import { bare, type Call, data, redirect, type Reply, rows, type Service, text } from "./service";
import type { World } from "./world";

const countryRow = ({ code, name, diallingCode, currency }: Country) => ({
  type: "COUNTRY",
  value: code,
  code: diallingCode,
  description: name,
  country: code,
  atr3: currency,
});

/** The supported countries, and the one that only testers see. */
const countryRows = ({ countries }: World) => [
  ...countries.map(countryRow),
  {
    type: "COUNTRY",
    value: "AK",
    code: "+000",
    description: "Testland",
    country: "AK",
    atr3: "TST",
  },
];

/** Provinces with ids that are unique over all countries. */
function provincesOf(world: World) {
  return world.countries.flatMap((country, place) =>
    country.provinces.map(({ province, cities }, at) => {
      const id = 100 * (place + 1) + at;
      return { id, provinceid: id, province, country: country.code, cities };
    }),
  );
}

function countryAt({ countries }: World, latitude: number, longitude: number): Country | undefined {
  const distance = ({ position: [north, east] }: Country) =>
    Math.hypot(north - latitude, east - longitude);
  return countries.toSorted((a, b) => distance(a) - distance(b))[0];
}

function ipLocation({ world }: Call): Reply {
  const { isoCode, name } = world.location;
  const code = isoCode || (world.settings.edition === "china" ? "CN" : "MY");
  const country = world.countries.find((known) => known.code === code);
  return bare({ countryRegion: { isoCode: code, name: name || (country?.name ?? code) } });
}

export const customParameter = (world: World, country = "", key = "") =>
  world.customParameters.find((known) => known.country === country && known.key === key)?.value ??
  "";

export const countryService: Service = {
  "GET /masterdata-service/syspar/find/type/:type": ({ world, path }) =>
    data(
      path["type"] === "COUNTRY"
        ? countryRows(world)
        : world.parameters.filter(({ type }) => type === path["type"]),
    ),
  "POST /masterdata-service/syspar/find": ({ world, body }) => {
    if (text(body, "type") === "COUNTRY") return rows(countryRows(world));
    const code = text(body, "code");
    return rows(
      world.parameters.filter(
        (row) =>
          row.type === text(body, "type") &&
          (!code || row.code === code) &&
          (!row.country || row.country === text(body, "country")),
      ),
    );
  },
  "GET /masterdata-service/customParameters/:country/:key": ({ world, path }) =>
    data({ value: customParameter(world, path["country"], path["key"]) }),
  "GET /masterdata-service/external/sys/COUNTRY_ATTRIBUTE/:country/byTypeAndCountry": ({
    world,
    path,
  }) => data(world.countries.find(({ code }) => code === path["country"])?.attributes ?? []),
  "GET /masterdata-service/location/getLocationIpInfo": ipLocation,
  "GET /masterdata-service/location/redirect/officialWebsite": () => redirect("/site/home"),
  "GET /masterdata-service/geography/provinces/:country/all": ({ world, path }) =>
    bare(provincesOf(world).filter(({ country }) => country === path["country"])),
  "GET /masterdata-service/geography/cities/province/:id": ({ world, path }) => {
    const cities = provincesOf(world).find(({ id }) => String(id) === path["id"])?.cities ?? [];
    return bare(cities.map((city, at) => ({ city, cityid: Number(path["id"]) * 100 + at })));
  },
  "GET /masterdata-service/external/getLocation/:latitude/:longitude/baidu": ({ world, path }) => {
    const country = countryAt(world, Number(path["latitude"]), Number(path["longitude"]));
    return bare({
      addressComponent: {
        country_code_iso2: country?.code,
        province: country?.provinces[0]?.province,
      },
    });
  },
};
