import { useEffect, useEffectEvent, useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { loginScan } from "../../../assets/images";
import { ownFiles } from "../../../platform/ownFiles";
import { jumpAndResetHomepage } from "../../../foundation/navigation/stackOperations";
import { useAppNavigation } from "../../../foundation/navigation/useAppNavigation";
import { queryBundleFsDate } from "../../../foundation/rewards/fullService";
import { appActions } from "../../../foundation/store/actions";
import { useAppSelector } from "../../../foundation/store/hooks";
import { mainStore } from "../../../foundation/store/mainStore";
import { colors } from "../../../common/looks/colors";
import { looks, textSize } from "../../../common/looks/text";
import { colorCodes } from "../../../common/looks/palettes";
import { I18n, type TextKey } from "../../../foundation/text/I18n";
import { AdjustLabel } from "../../../common/widgets/adjustLabel";
import { Loading } from "../../../foundation/widgets/loading";
import { TavikHeaderWithLogo } from "../../../foundation/widgets/tavikHeaderWithLogo";
import { Text } from "../../../common/widgets/text";
import { ButtonType, TouchableButton } from "../../../foundation/widgets/touchableButton";
import { Gradient } from "../../../platform/gradient";
import { scaleSizeH, scaleSizeW } from "../../../platform/screen";
import { ProductNormal } from "./productCard";
import { lookUpTool } from "./toolLookup";

type Check =
  | { step: "lookingUp" }
  /** `errorMessage`: the text key for the error page, where there is one. */
  | { step: "refused"; errorMessage?: TextKey }
  /** The tool is known; whether it was sold with full service is not. */
  | { step: "found" }
  | { step: "ready"; FSOrderID: number | string; activationHistoryId: number | string };

async function checkTool(gone: AbortSignal, tell: (check: Check) => void): Promise<void> {
  const { login, productRegister: scan } = mainStore.getState();
  const tool = await lookUpTool(scan, login.consumerInfo?.country ?? "");
  if (gone.aborted) return;
  if (tool.step === "refused") {
    tell(tool);
    return;
  }
  const { product } = tool;
  mainStore.dispatch(appActions.setIsBattery(tool.isBattery));
  mainStore.dispatch(appActions.setIsCharger(tool.isCharger));
  mainStore.dispatch(appActions.setRegisterProductInfo(product));
  tell({ step: "found" });

  const order = await queryBundleFsDate(product.baretool ?? "", product.sn ?? "", gone);
  if (gone.aborted) return;
  if (order) {
    const { purchaseDate } = order;
    mainStore.dispatch(appActions.setRegisterProductInfo({ ...product, purchaseDate }));
  }
  const { FSOrderID = "", activationHistoryId = "" } = order ?? {};
  tell({ step: "ready", FSOrderID, activationHistoryId });
}

/** Tells what tool was scanned, and lets it be registered when it is free. */
export function ProductCheck() {
  const navigation = useAppNavigation();
  const product = useAppSelector((state) => state.productRegister.registerProductInfo);
  const bundledFS = useAppSelector((state) => state.fullService.bundledFS);
  const [check, setCheck] = useState<Check>({ step: "lookingUp" });

  const hear = useEffectEvent((next: Check) => {
    setCheck(next);
    if (next.step !== "refused") return;
    const { errorMessage } = next;
    jumpAndResetHomepage(navigation, { name: "error", params: { errorMessage } });
  });
  useEffect(() => {
    const visit = new AbortController();
    void checkTool(visit.signal, (next) => hear(next));
    return () => visit.abort();
  }, []);

  const isFound = check.step === "found" || check.step === "ready";
  const openForm = () => {
    if (check.step !== "ready" || !navigation.isFocused()) return;
    const { FSOrderID, activationHistoryId } = check;
    navigation.push("register", { FSOrderID, activationHistoryId });
  };

  return (
    <Gradient colors={[colorCodes.A, colorCodes.B, colorCodes.C]} across style={styles.page}>
      <TavikHeaderWithLogo logo />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={loginScan} resizeMode="contain" style={styles.picture} />
        <View>
          <AdjustLabel text={I18n.t("registration.login_welcome_1")} style={styles.welcome} />
          <Text style={styles.brand}>{I18n.t("registration.login_welcome_2")}</Text>
        </View>
        {isFound && (
          <>
            <ProductNormal productInfo={product} hasBackground showSN showDetails showMadeIn />
            <TouchableButton
              type={ButtonType.PRIMARY_INVERTED}
              text={` ${I18n.t(bundledFS ? "fullService.register_title" : "registration.register_warranty")} `}
              onPress={openForm}
            />
          </>
        )}
      </ScrollView>
      {check.step !== "ready" && <Loading />}
    </Gradient>
  );
}

const [pictureWidth, pictureHeight] = ownFiles.sizeOf(loginScan);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: "center",
    padding: scaleSizeW(24),
    gap: scaleSizeH(28),
  },
  picture: {
    alignSelf: "center",
    height: scaleSizeH(180),
    aspectRatio: pictureWidth / pictureHeight,
  },
  welcome: { ...looks.bold, fontSize: textSize(35), color: colors.onDark },
  brand: { ...looks.title, ...looks.regular, color: colors.onDark },
});
