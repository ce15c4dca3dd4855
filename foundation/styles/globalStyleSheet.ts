import { StyleSheet } from "react-native";

import { scaleSizeH, scaleSizeW, setSpText } from "../../platform/screen";

import { colorCodes } from "../../common/looks/palettes";

export const globalStyleSheet = StyleSheet.create({
  /** Frame of a page. */
  container: { width: scaleSizeW(375), height: "100%", backgroundColor: colorCodes.white },
  fontBlack: { fontFamily: "TavikSans-Black" },
  fontLight: { fontFamily: "TavikSans-Light" },
  fontRegular: { fontFamily: "TavikSans-Regular" },
  fontBold: { fontFamily: "TavikSans-Bold" },
  tavikIcon: { fontFamily: "Tavik-Icon" },
  externalIcon: { fontFamily: "iconfont" },
  warnButton: {
    width: "80%",
    marginLeft: "10%",
    backgroundColor: colorCodes.D,
    borderColor: colorCodes.D,
  },
  primaryButton: {
    width: "80%",
    marginLeft: "10%",
    backgroundColor: colorCodes.C,
    borderColor: colorCodes.C,
  },
  displayNone: { display: "none" },
  /** Frame of a form row: label on the left, value on the right. */
  input: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    minHeight: scaleSizeH(50),
    borderBottomWidth: 0.4,
    borderBottomColor: colorCodes.J,
  },
  chooseValue: { flex: 3, flexDirection: "row", alignItems: "center", justifyContent: "flex-end" },
  mandatory: { color: colorCodes.D },
  /** A star that is not seen keeps the labels below each other. */
  noMandatory: { color: "transparent" },
  inputText: {
    lineHeight: scaleSizeH(50),
    fontSize: setSpText(14),
    color: colorCodes.C,
    fontFamily: "TavikSans-Regular",
  },
  inputContent: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    flex: 3,
    fontFamily: "TavikSans-Regular",
  },
  registerTips: {
    width: "80%",
    marginLeft: "10%",
    flexDirection: "row",
    alignItems: "flex-start",
    justifyContent: "center",
  },
  alertButton: { color: colorCodes.C, fontSize: setSpText(15), fontFamily: "TavikSans-Regular" },
  /** Holds a `Loading` over the page. */
  pageLoading: { position: "absolute", width: "100%", height: "100%" },
});
