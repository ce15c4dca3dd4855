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
 * Returns a function that stores a form's tool, but never twice. If the reply was lost, the tool may be stored
 * nevertheless: the next press looks for one that wasn't there before the first. Resolves with the field that is left to
 * fill in, if there is one.
 */
export function toolSaver() {
  let known: readonly number[] | undefined;
  /** An earlier press may have stored the tool. */
  let isUnsure = false;
  return async (tool: Tool, picture: PickedPicture | undefined): Promise<"stored" | Needed> => {
    // Whoever has logged in meanwhile would get the tool.
    const checkLogin = loginCheck();
    const toolImage = picture ? await uploadPicture(dataAddress(picture)) : "";
    checkLogin();
    // A press on the button leaves the focus in the field.
    const productName = tool.productName.trim();
    if (!productName) return "productName";
    if (!tool.brand) return "brand";
    const { consumerInfo } = mainStore.getState().login;
    if (!consumerInfo) throw new LoginEndedFailure();
    try {
      const tools = (await myToolsApi.getConsumerTools(consumerInfo.id)).data.data ?? [];
      known ??= tools.map(({ id }) => id);
      for (const { id, name, brand } of tools)
        if (!known.includes(id) && name === productName && brand === tool.brand) return "stored";
    } catch (failure) {
      // Only after such a press does the next one depend on the list.
      if (isUnsure) throw failure;
    }
    checkLogin();
    isUnsure = true;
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
