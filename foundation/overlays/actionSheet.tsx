/** Shared with the tools' module, like the host of all layers. */
export { showActionSheet } from "../../platform/layers/actionSheet";
