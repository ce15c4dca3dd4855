import { catalogueEntry, soldIn } from "./catalogue";
import type { ToolModel } from "./records";
import { campaignsFor, grantCoupons } from "./rewards";
import { applications, manages, materials } from "./seed/jobs";
import { data, field, number, refused, rows, type Service, text } from "./service";

export const toolsForYouService: Service = {
  "POST /masterdata-service/tools-for-you/application/get": () =>
    rows(
      applications.map(({ applicationName, uniqueKey, picture }, at) => ({
        id: at + 1,
        applicationName,
        uniqueKey,
        applicationUri: `/pictures/applications/${picture}.jpg`,
      })),
    ),
  "POST /masterdata-service/tools-for-you/material/get": ({ body }) => {
    const application = applications[number(body, "applicationId") - 1];
    if (!application) return refused(400, "COM0001");
    const tools = Object.keys(application.tools);
    return rows(
      materials.flatMap((materialName, at) =>
        tools.some((tool) => manages(tool, materialName))
          ? {
              id: at + 1,
              materialName,
              materialUri: `/pictures/materials/${materialName.toLowerCase()}.jpg`,
            }
          : [],
      ),
    );
  },
  "POST /campaign-service/campaign/query": ({ world, body }) =>
    data(
      world.campaigns.filter(
        (campaign) =>
          campaign.triggerEvent === text(body, "triggerEvent") &&
          campaign.countries.includes(text(body, "country")),
      ),
    ),
  "POST /product-service/tools-for-you/recommendedTool": ({ world, body }) => {
    const [country, material] = [text(body, "country"), text(body, "materialName")];
    const name = text(body, "applicationName");
    const job = applications.find(({ applicationName }) => applicationName === name);
    const maximum = ({ baretoolNum }: ToolModel) => job?.tools[baretoolNum] ?? NaN;
    const models = soldIn(world, country)
      .filter((model) => maximum(model) >= number(body, "diameter"))
      .filter(({ baretoolNum }) => !material || manages(baretoolNum, material))
      .toSorted((a, b) => maximum(a) - maximum(b));
    if (field(body, "sortAsc") === false) models.reverse();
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
