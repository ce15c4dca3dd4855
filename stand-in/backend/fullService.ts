import { fullServiceOrderOf } from "./ownedTools";
import { type Service, data, done, refused } from "./service";

const terms =
  "<h3>Tavik Full Service</h3><p>For 24 months from the purchase we repair your tool free of charge, wear parts and collection included.</p><p>The service ends when the tool is sold.</p>";

export const fullService: Service = {
  "GET /full-service/activation-histories": ({ world, query }) => {
    const { baretoolNum = "", serialNum = "" } = query;
    const order = fullServiceOrderOf(world, { baretoolNum, serialNum });
    return data(
      order ? [{ id: order.id, orderId: order.orderId, purchaseDate: order.purchaseDate }] : [],
    );
  },
  "GET /full-service/tc/agreements/:userType/first-one": () => data({ content: terms }),
  "GET /full-service/tc/agreements/my/:userType/:orderId/best-one": ({ world, member, path }) => {
    const order = world.fullServiceOrders.find(({ orderId }) => orderId === path["orderId"]);
    if (!order) return refused(404, "P20017");
    const isAccept = order.acceptedBy.includes(member.consumer.openId);
    return data({ id: order.agreementId, content: terms, isAccept });
  },
  "POST /full-service/tc/agreements/my/:agreementId/acknowledge": ({ world, member, path }) => {
    const order = world.fullServiceOrders.find(
      ({ agreementId }) => String(agreementId) === path["agreementId"],
    );
    if (!order) return refused(404, "P20017");
    order.acceptedBy.push(member.consumer.openId);
    return done;
  },
  "GET /full-service/tc/acceptances/my/:userType/un-acknowledged": ({ world, member }) =>
    data(
      world.fullServiceTerms.filter(
        ({ owner, accepted }) => owner === member.consumer.openId && !accepted,
      ),
    ),
  "PUT /full-service/tc/acceptances/my/:ids/acknowledge": ({ world, member, path }) => {
    const ids = (path["ids"] ?? "").split(",");
    for (const waiting of world.fullServiceTerms)
      if (waiting.owner === member.consumer.openId)
        waiting.accepted ||= waiting.acceptanceIds.some((id) => ids.includes(String(id)));
    return done;
  },
};
