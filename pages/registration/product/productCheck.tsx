import { Image, ScrollView, StyleSheet, View } from "react-native";

import loginScan from "#/assets/images/login_scan.png";
import { colors } from "#/common/looks/colors";
import { colorCodes } from "#/common/looks/palettes";
import { looks, textSize } from "#/common/looks/text";
import { AdjustLabel } from "#/common/widgets/adjustLabel";
import { Text } from "#/common/widgets/text";
import { useReply } from "#/foundation/api/useReply";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import { jumpAndResetHomepage } from "#/foundation/navigation/stackOperations";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useLeadOn } from "#/foundation/navigation/useLeadOn";
import { run } from "#/foundation/registration/run";
import { queryBundleFsDate } from "#/foundation/rewards/fullService";
import { useAppSelector } from "#/foundation/store/hooks";
import { mainStore } from "#/foundation/store/mainStore";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { WayBack } from "#/foundation/widgets/tavikTitle";
import { ButtonType, TouchableButton } from "#/foundation/widgets/touchableButton";
import { Gradient } from "#/platform/gradient";
import { ownFiles } from "#/platform/ownFiles";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { ProductNormal } from "./productCard";
import { lookUpTool } from "./toolLookup";

function lookUpScan() {
  const { login, productRegister: scan } = mainStore.getState();
  return lookUpTool(scan, login.consumerInfo?.country ?? "");
}

/** Tells what tool was scanned, and lets it be registered when it is free. */
export function ProductCheck() {
  const navigation = useAppNavigation();
  const leadOn = useLeadOn();
  const product = useAppSelector((state) => state.productRegister.registerProductInfo);
  const bundledFS = useAppSelector((state) => state.fullService.bundledFS);
  const { reply: tool, isWaiting } = useReply({
    about: "scan",
    ask: lookUpScan,
    onReply: (found) => {
      if (found.step === "refused") {
        const { errorMessage } = found;
        leadOn(() => jumpAndResetHomepage(navigation, { name: "error", params: { errorMessage } }));
      } else run.checked(found);
    },
  });
  const isFound = tool?.step === "found";
  const { baretool, sn = "" } = product;
  const order = useReply({
    about: isFound && baretool ? { baretool, sn } : undefined,
    ask: (numbers, signal) => queryBundleFsDate(numbers.baretool, numbers.sn, signal),
    // The form asks again.
    isSilent: true,
    onReply: (sold) => {
      if (sold?.purchaseDate) run.filledIn({ purchaseDate: sold.purchaseDate });
    },
  });

  const isWaitingForOrder = useTimeLimit(order.isWaiting);

  const openForm = () => {
    if (isWaitingForOrder || !navigation.isFocused()) return;
    if (order.reply === undefined) {
      order.end();
      navigation.push("register");
      return;
    }
    const { FSOrderID = "", activationHistoryId = "" } = order.reply ?? {};
    navigation.push("register", { FSOrderID, activationHistoryId });
  };

  return (
    <Gradient colors={[colorCodes.A, colorCodes.B, colorCodes.C]} across style={styles.page}>
      <TavikHeaderWithLogo logo />
      <WayBack showBackground />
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
      {(isWaiting || isWaitingForOrder) && <Loading />}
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
