import type { ToolModel } from "./records";
import { average, ratingsOf } from "./reviews";
import { contentPage, data, type Service, text } from "./service";
import type { World } from "./world";

export const soldIn = (world: World, country: string): ToolModel[] =>
  world.tools.filter(
    (model) => !model.withdrawn && (!model.countries || model.countries.includes(country)),
  );

export function catalogueEntry(world: World, model: ToolModel, country: string) {
  const ratings = ratingsOf(world, model.baretoolNum);
  return {
    id: world.tools.indexOf(model) + 1,
    productName: model.name,
    segmentName: model.segment,
    baretoolNum: model.baretoolNum,
    imgUrl: model.picture,
    gtin: model.gtin,
    sku: model.sku,
    price: model.price,
    priceUnit: world.countries.find(({ code }) => code === country)?.currency,
    rating: average(ratings),
    reviews: ratings.length,
  };
}

/** The texts that a search for products looks at. */
const namesOf = ({ name, segment, baretoolNum }: ToolModel) => [name, segment, baretoolNum];

export const catalogueService: Service = {
  "POST /product-service/productRating/productList": ({ world, body }) => {
    const country = text(body, "country");
    const segment = text(body, "segmentName");
    const sought = text(body, "searchName").toLowerCase();
    const models = soldIn(world, country).filter(
      (model) =>
        (!segment || model.segment === segment) &&
        namesOf(model).some((name) => name.toLowerCase().includes(sought)) &&
        (text(body, "hot") !== "Y" || model.kind === "tool"),
    );
    return contentPage(
      models.map((model) => catalogueEntry(world, model, country)),
      body,
    );
  },
  "GET /product-service/productRating/:country/getRoughSegment": ({ world, path }) =>
    data([...new Set(soldIn(world, path["country"] ?? "").map(({ segment }) => segment))]),
  "GET /product-service/productRating/:country/getProductNameAndSegmentName": ({ world, path }) => {
    const models = soldIn(world, path["country"] ?? "");
    return data([...new Set(models.flatMap(namesOf))]);
  },
};
