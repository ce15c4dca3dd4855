export { default as sansRegular } from "./TavikSans-Regular.ttf";
export { default as sansMedium } from "./TavikSans-Medium.ttf";
export { default as sansBold } from "./TavikSans-Bold.ttf";
export { default as sansBlack } from "./TavikSans-Black.ttf";
export { default as sansLight } from "./TavikSans-Light.ttf";
/** Serves the families "Tavik-Icon" and "iconfont" alike. */
export { default as icons } from "./Tavik-Icon.ttf";
