import type { Country } from "./records";
import { productDetail } from "./product";
import { refusalOf, unitOfCode } from "./registration";
import {
  type Call,
  type Reply,
  type Service,
  bare,
  data,
  done,
  number,
  page,
  redirect,
  refused,
  rows,
  text,
} from "./service";
import { type World, newId } from "./world";

const countryRow = ({ code, name, diallingCode, currency }: Country) => ({
  type: "COUNTRY",
  value: code,
  code: diallingCode,
  description: name,
  country: code,
  atr3: currency,
});

/** The served countries and the one that only testers see. */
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

const clauses: Readonly<Record<string, string>> = {
  "0": "Terms of Use",
  "1": "Data Protection Notice",
  "2": "Imprint and Legal Note",
  "3": "Open-Source Licences",
  "4": "Redeem Policy",
  "5": "Points Policy",
  "10": "Cash Reward Policy",
};

function clause({ world, path }: Call): Reply {
  const title = clauses[path["type"] ?? ""];
  const country = world.countries.find(({ code }) => code === path["country"]);
  if (!title) return data(null);
  const content = `<h2>${title}</h2><p>For members in ${country?.name ?? "all countries"}.</p>
<p>Tradeloom is there for owners of power tools. Register your tools, keep your invoices in one place and collect points.</p>
<p>You may end your membership at any time. Points that you have not used by then are lost.</p>`;
  return data({ content, content2: content });
}

const occupations = ["Craftsperson", "Foreman", "Buyer", "Owner", "Trainee"].map((name, at) => ({
  id: at + 1,
  name,
}));

/** Provinces with ids that tell them apart over all countries. */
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

const myAddresses = ({ world, member }: Call) =>
  world.addresses.filter(({ owner }) => owner === member.consumer.openId);

function saveAddress(call: Call): Reply {
  const { world, member, body } = call;
  const sent = (body ?? {}) as Record<string, unknown>;
  const old = myAddresses(call).find(({ id }) => id === number(body, "id"));
  const address = { ...sent, owner: member.consumer.openId };
  if (old) Object.assign(old, address, { id: old.id, version: old.version + 1 });
  else world.addresses.push({ ...address, id: newId(world), version: 0 });
  return done;
}

const postalCodes: Readonly<Record<string, object>> = {
  "80010000": {
    state: "Paraná",
    city: "Curitiba",
    street: "Praça Tiradentes",
    neighborhood: "Centro",
  },
  "01310100": {
    state: "São Paulo",
    city: "São Paulo",
    street: "Avenida Paulista",
    neighborhood: "Bela Vista",
  },
};

const application = (id: number, applicationName: string) => ({
  id,
  applicationName,
  uniqueKey: applicationName,
  applicationUri: "/pictures/tools/others/jigsaw.png",
});
const applications = [
  application(1, "Perfuração"),
  application(2, "Corte"),
  application(3, "Lixamento"),
  application(4, "Iluminação"),
];
const materials = ["Concrete", "Wood", "Metal"].map((materialName, at) => ({
  id: at + 1,
  materialName,
  materialUri: "/pictures/tools/others/jigsaw.png",
}));

export const masterdataService: Service = {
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
  "GET /masterdata-service/customParameters/:country/:key": ({ world, path }) => {
    const parameter = world.customParameters.find(
      ({ country, key }) => country === path["country"] && key === path["key"],
    );
    return data({ value: parameter?.value ?? "" });
  },
  "GET /masterdata-service/tc/onlineOne/:type/:country/:userType": clause,
  "GET /masterdata-service/external/sys/COUNTRY_ATTRIBUTE/:country/byTypeAndCountry": ({
    world,
    path,
  }) => data(world.countries.find(({ code }) => code === path["country"])?.attributes ?? []),
  "GET /masterdata-service/version/latest/:platform/:version/os": ({ world, path }) =>
    bare({ ...world.appVersion, version: world.appVersion.version || path["version"] }),
  "GET /masterdata-service/location/getLocationIpInfo": ipLocation,
  "GET /masterdata-service/location/redirect/officialWebsite": () => redirect("/site/home"),
  "GET /masterdata-service/maintenance/screen/parameter/available": ({ world }) =>
    bare(world.maintenance.filter(({ withdrawn }) => !withdrawn)),
  "GET /masterdata-service/maintenance/screen/parameter/isWithdraw/:id": ({ world, path }) => {
    const planned = world.maintenance.find(({ id }) => String(id) === path["id"]);
    return data(!planned || planned.withdrawn === true);
  },
  "GET /masterdata-service/gst/verify/:number/:flag": ({ world, path }) => {
    const sent = path["number"] ?? "";
    const firm = world.members.find(({ consumer }) => consumer["gstNumber"] === sent);
    const isValid = /^\d{2}[A-Z]{5}\d{4}[A-Z][0-9A-Z]{3}$/.test(sent);
    return data(isValid ? (firm?.consumer["firmName"] ?? "Lakshmi Traders Pvt Ltd") : "");
  },
  "GET /masterdata-service/occupation/:typeId/:country/filter": () => data(occupations),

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
  "GET /masterdata-service/announcement/findOne/:kind/:country/CONSUMER": ({ path }) =>
    bare({
      content:
        path["kind"] === "CU"
          ? "<h2>Contact us</h2><p>Call our hotline or write to us; you find both under Follow Us.</p>"
          : "<h2>About us</h2><p>Tavik has built power tools for those who earn their living with them since 1932.</p>",
    }),

  "POST /masterdata-service/external/shippingAddress/save": saveAddress,
  "GET /masterdata-service/external/shippingAddress/byUserIdAndCategory": (call) =>
    data(myAddresses(call)),
  "DELETE /masterdata-service/external/shippingAddress/:id/byId": (call) => {
    const mine = myAddresses(call);
    call.world.addresses = call.world.addresses.filter(
      (address) => !(mine.includes(address) && String(address.id) === call.path["id"]),
    );
    return done;
  },
  "GET /masterdata-service/external/shipping-address/location": ({ query }) =>
    data(postalCodes[(query["cep"] ?? "").replace(/\D/g, "")] ?? null),

  "GET /masterdata-service/external/productInfo/:baretoolNum/:country/bareToolAndCountry": ({
    world,
    path,
  }) =>
    data(
      world.tools
        .filter(({ baretoolNum }) => baretoolNum === path["baretoolNum"])
        .map((model) => ({
          baretoolNum: model.baretoolNum,
          productName: model.name,
          img_url: model.picture,
          segment: { name: model.segment },
          battery: model.kind === "battery",
          charger: model.kind === "charger",
          isHeavyDuty: model.isHeavyDuty ? 1 : 0,
          bu: "PT",
          price: model.price,
        })),
    ),
  "GET /masterdata-service/external/productInfo/:code/byQrCode": ({ world, path, query }) => {
    const unit = unitOfCode(world, path["code"] ?? "");
    if (!unit || refusalOf(unit, query["country"] ?? "")) return bare("");
    return data({
      img_url: unit.model.picture,
      segment: { name: unit.model.segment },
      productName: unit.model.name,
      countryOfOrigin: unit.model.madeIn,
      techinfo: productDetail(unit.model),
    });
  },
  "POST /masterdata-service/competitor/getCompetitorPage": ({ body }) =>
    rows(
      page(
        ["Drelmo", "Karvik", "Norvex", "Other"].map((name, id) => ({ id, name })),
        body,
      ),
    ),

  "POST /masterdata-service/tools-for-you/application/get": () => rows(applications),
  "POST /masterdata-service/tools-for-you/material/get": ({ body }) =>
    number(body, "applicationId") ? rows(materials) : refused(400, "COM0001"),
};
