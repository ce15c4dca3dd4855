import type { Campaign } from "./records";
import { campaignsFor } from "./rewards";
import { type Body, data, page, rows, type Service, text } from "./service";
import type { World } from "./world";

const inForce = (world: World, country: string): Campaign[] => {
  const now = Date.now();
  return world.campaigns.filter(
    (campaign) =>
      campaign.countries.includes(country) && campaign.startTime <= now && now < campaign.endTime,
  );
};

/** A campaign as its page shows it: one row for each tool that earns its rewards. */
function detailRows(world: World, campaign: Campaign) {
  const amount = (type: string) => campaign.rewards.find(({ rewardType }) => rewardType === type);
  const row = {
    campaignId: campaign.id,
    campaignName: campaign.campaignName,
    triggerEvent: campaign.triggerEvent,
    campaignStartTime: campaign.startTime,
    campaignEndTime: campaign.endTime,
    campaignCategory: campaign.campaignCategory,
    rewardType: campaign.rewards.map(({ rewardType }) => rewardType).join(","),
    fixedPoints: amount("POINTS_REWARD")?.reward,
    fixedAmbrilPoints: amount("AMBRIL_POINTS_REWARD")?.reward,
    fixedWarranty: amount("EXTENDED_WARRANTY")?.reward,
    fixedCash: amount("CASH_REWARD")?.reward,
    cashUnit: amount("CASH_REWARD")?.rewardUint,
    leastWords: 0,
    productName: "",
  };
  const products = [
    ...world.tools.filter(({ baretoolNum }) => campaign.products.includes(baretoolNum)),
    ...(campaign.moreProducts ?? []),
  ];
  return products.length === 0
    ? [row]
    : products.map((model) => ({
        ...row,
        productName: model.name,
        segmentName: model.segment,
        productSku: model.sku,
        productImgUrl: model.picture,
      }));
}

const isHot = ({ hot }: Campaign): boolean => hot === 1;

const country = (body: Body): string => text(body, "country");

export const campaignService: Service = {
  "GET /campaign-service/campaign/calculation/effectiveCampaign": ({ world, member, query }) =>
    data(
      campaignsFor(
        world,
        member.consumer,
        query["triggerEvent"] ?? "",
        query["productBareTool"] || undefined,
      ),
    ),
  "GET /campaign-service/banner/findEffectiveAds": ({ world, member }) =>
    data(world.banners.filter(({ countries }) => countries.includes(member.consumer.country))),
  "POST /campaign-service/campaign/hot/pageable": ({ world, body }) => {
    const category = text(body, "campaignCategory");
    const campaigns = inForce(world, country(body)).filter((campaign) =>
      category ? campaign.campaignCategory === category : isHot(campaign),
    );
    return rows(
      page(
        campaigns.flatMap((campaign) => detailRows(world, campaign)),
        body,
      ),
    );
  },
  "POST /campaign-service/campaign/hot/coupon": ({ world, body }) =>
    data(
      inForce(world, country(body))
        .filter(isHot)
        .map(({ id, rewards }) => ({
          id,
          coupon: rewards.flatMap((given) => given.couponDtoList ?? []),
        })),
    ),
  "POST /campaign-service/campaign/withDetail/pageable": ({ world, body }) =>
    rows(
      page(
        inForce(world, country(body))
          .filter(({ triggerEvent }) => triggerEvent === text(body, "triggerEvent"))
          .map((campaign) => ({
            ...campaign,
            cashUnit: world.countries.find(({ code }) => code === country(body))?.currency,
          })),
        body,
      ),
    ),
};
