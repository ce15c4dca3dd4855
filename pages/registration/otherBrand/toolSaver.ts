import { hasAnswered } from "#/foundation/api/http";
import { myToolsApi } from "#/foundation/api/myTools";
import { registrationApi } from "#/foundation/api/registration";
import { loginCheck, LoginEndedFailure } from "#/foundation/session/memberSession";
import { mainStore } from "#/foundation/store/mainStore";
import { dataAddress, uploadPicture } from "#/foundation/uploads/uploadPicture";
import type { PickedPicture } from "#/platform/pictures/contract";

export const emptyTool = {
  brand: "",
  productName: "",
  baretoolNum: "",
  serialNumber: "",
  /** "YYYY-MM-DD". */
  purchaseDate: "",
  note: "",
};
export type Tool = typeof emptyTool;

/** What has to be filled in. */
export type Needed = "productName" | "brand";

/**
 * Returns a function that stores a form's tool, and only once, even if the reply is lost. Resolves with the field that is
 * left to fill in, if there is one.
 */
export function toolSaver() {
  /** The last press may have stored the tool nevertheless. */
  let isUnsure = false;
  return async (tool: Tool, picture: PickedPicture | undefined): Promise<"stored" | Needed> => {
    const checkLogin = loginCheck();
    const toolImage = picture ? await uploadPicture(dataAddress(picture)) : "";
    // A press on the button leaves the focus in the field.
    const productName = tool.productName.trim();
    if (!productName) return "productName";
    if (!tool.brand) return "brand";
    const { consumerInfo } = mainStore.getState().login;
    if (!consumerInfo) throw new LoginEndedFailure();
    if (isUnsure && (await isStored({ ...tool, productName }, consumerInfo.id))) return "stored";
    // Whoever has logged in meanwhile would get the tool.
    checkLogin();
    try {
      await registrationApi.addNonTavikTools({
        ...tool,
        productName,
        toolImage,
        userType: "CONSUMER",
        country: consumerInfo.country,
        ownerRealName: consumerInfo.name,
      });
    } catch (failure) {
      isUnsure = !hasAnswered(failure);
      throw failure;
    }
    return "stored";
  };
}

async function isStored(tool: Tool, memberId: number): Promise<boolean> {
  const tools = (await myToolsApi.getConsumerTools(memberId)).data.data ?? [];
  return tools.some(
    ({ name, brand, serialNum = "" }) =>
      name === tool.productName && brand === tool.brand && serialNum === tool.serialNumber,
  );
}
