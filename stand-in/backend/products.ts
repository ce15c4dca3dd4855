import type { ToolModel } from "./records";
import { bare, data, refused, type Service, text } from "./service";
import { refusalOf, unitOfCode } from "./units";
import type { World } from "./world";

/** Technical data, features and included items: three lists in one JSON text. */
const productDetail = ({ technicalData, features, included }: ToolModel): string =>
  JSON.stringify([
    technicalData.map(([dataName, dataValue]) => ({ dataName, dataValue })),
    features ?? null,
    included,
  ]);

/** Accessories for dust extraction. */
const dustExtraction = (world: World) =>
  world.tools
    .filter(({ segment }) => segment === "Dust extraction")
    .map((model) => ({
      productName: model.name,
      baretoolNum: model.baretoolNum,
      img_url: model.picture,
      segment: { name: model.segment },
    }));

export const productService: Service = {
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
  "GET /product-service/product/info/:baretoolNum": ({ world, path }) => {
    const model = world.tools.find(({ baretoolNum }) => baretoolNum === path["baretoolNum"]);
    return model ? data(productDetail(model)) : refused(404, "P10000");
  },
  "POST /product-service/product/getvideo": ({ world, body }) => {
    const model = world.tools.find(({ gtin }) => gtin === text(body, "ean"));
    return data((model?.videos ?? []).map((title) => ({ title })));
  },
  "GET /product-service/tools-for-you/info/:baretoolNum/:id": ({ world, path }) => {
    const model = world.tools.find(({ baretoolNum }) => baretoolNum === path["baretoolNum"]);
    if (!model) return refused(404, "P10000");
    return data({ text: productDetail(model), productInfos: dustExtraction(world) });
  },
};
