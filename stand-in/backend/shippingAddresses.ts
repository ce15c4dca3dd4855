import { type Call, data, done, number, type Reply, type Service } from "./service";
import { newId } from "./world";

const myAddresses = ({ world, member }: Call) =>
  world.addresses.filter(({ owner }) => owner === member.consumer.openId);

function saveAddress(call: Call): Reply {
  const { world, member, body } = call;
  const sent = (body ?? {}) as Record<string, unknown>;
  const old = myAddresses(call).find(({ id }) => id === number(body, "id"));
  const address = { ...sent, userCategory: "CONSUMER", owner: member.consumer.openId };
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
  // Each of these lacks a field.
  "40020000": { city: "Salvador", street: "Praça da Sé", neighborhood: "Centro" },
  "86010000": { state: "Paraná", street: "Avenida Paraná", neighborhood: "Centro" },
  "13800000": { state: "São Paulo", city: "Mogi Mirim" },
};

export const shippingAddressService: Service = {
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
};
