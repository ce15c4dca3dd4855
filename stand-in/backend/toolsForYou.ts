import { catalogueEntry, soldIn } from "./catalogue";
import { campaignsFor, grantCoupons } from "./rewards";
import { data, number, refused, rows, type Service, text } from "./service";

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

export const toolsForYouService: Service = {
  "POST /masterdata-service/tools-for-you/application/get": () => rows(applications),
  "POST /masterdata-service/tools-for-you/material/get": ({ body }) =>
    number(body, "applicationId") ? rows(materials) : refused(400, "COM0001"),
  "POST /campaign-service/campaign/query": ({ world, body }) =>
    data(
      world.campaigns.filter(
        (campaign) =>
          campaign.triggerEvent === text(body, "triggerEvent") &&
          campaign.countries.includes(text(body, "country")),
      ),
    ),
  "POST /product-service/tools-for-you/recommendedTool": ({ world, body }) => {
    const country = text(body, "country");
    const models = soldIn(world, country).filter(({ kind }) => kind === "tool");
    return rows(models.map((model) => catalogueEntry(world, model, country)));
  },
  "POST /product-service/tools-for-you/buy-now": ({ world, member, body }) => {
    const promised = campaignsFor(
      world,
      member.consumer,
      "CONSUMER_REGISTER_PRODUCT",
      text(body, "baretoolNum"),
    );
    const coupon = promised
      .flatMap(({ rewards }) => rewards)
      .find(({ couponDtoList }) => couponDtoList);
    if (coupon) grantCoupons(world, member.consumer, [coupon]);
    return data({ participatedDetails: coupon ? [coupon] : [] });
  },
};
