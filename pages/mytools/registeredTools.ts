import type { ConsumerTool } from "#/foundation/api/myTools";
import type { RegisteredTool } from "#/foundation/navigation/params/mytools";

export const registeredTool = (tool: ConsumerTool): RegisteredTool => ({
  ...tool,
  productName: tool.name,
  imgUrl: tool.productImage,
});
