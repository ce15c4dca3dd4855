import { useState } from "react";
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { type AlertOptions, ScreenAlert } from "#/common/overlays/alert";
import { sentenceOf } from "#/common/text/sentences";
import { Text } from "#/common/widgets/text";
import type { MasterProduct } from "#/foundation/api/products";
import { useReply } from "#/foundation/api/useReply";
import { getPlantNameMapping } from "#/foundation/format/languages";
import { jumpAndResetHomepage } from "#/foundation/navigation/stackOperations";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { useLeadOn } from "#/foundation/navigation/useLeadOn";
import { mainStore } from "#/foundation/store/mainStore";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { boxContents, checkBox, serialNumberOf } from "./boxCheck";
import { BoxPicture } from "./boxPicture";

/** What the code on a box says about the tool inside. Open to visitors as well. */
export function ProductBox() {
  const navigation = useAppNavigation();
  const leadOn = useLeadOn();
  // As it was when the page opened: a login or a further scan begins a new page.
  const [{ login, productRegister: scan }] = useState(() => mainStore.getState());
  const [showsDetails, setShowsDetails] = useState(false);
  const [alert, setAlert] = useState<AlertOptions>();

  const { reply: check, isWaiting } = useReply({
    about: "box",
    ask: () => checkBox(scan, login.consumerInfo?.country),
    onReply: (result) => {
      if (result.step === "notLocated") {
        const leave = { text: I18n.t("common.ok"), onPress: () => navigation.goBack() };
        setAlert({ message: I18n.t(result.textKey), buttons: [leave] });
      } else if (result.step === "refused") {
        const { errorMessage } = result;
        leadOn(() => jumpAndResetHomepage(navigation, { name: "error", params: { errorMessage } }));
      }
    },
  });

  return (
    <View style={globalStyleSheet.container}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <TavikHeaderWithLogo logo={false} />
        <TavikTitle title={I18n.t("boxInfo.box_title")} />
        <Pressable
          role="button"
          aria-expanded={showsDetails}
          style={styles.toggle}
          onPress={() => setShowsDetails(!showsDetails)}
        >
          <Text style={styles.toggleText}>
            <Text style={globalStyleSheet.externalIcon}>{"\ueb09"}</Text>
            {` ${I18n.t(showsDetails ? "boxInfo.hide_details" : "boxInfo.show_details")}`}
          </Text>
        </Pressable>
        {check?.step === "found" && (
          <Product
            product={check.product}
            serialNumber={serialNumberOf(scan)}
            isVerified={scan.scanType !== "DMC_CODE"}
            showsDetails={showsDetails}
          />
        )}
      </ScrollView>
      <View style={globalStyleSheet.foot}>
        <TouchableButton
          text={` ${I18n.t("boxInfo.more_function")} `}
          onPress={() => navigation.push(login.token ? "HomePage" : "loginPage")}
        />
      </View>
      {isWaiting && <Loading />}
      <ScreenAlert alert={alert} onClose={() => setAlert(undefined)} />
    </View>
  );
}

interface ProductProps {
  product: MasterProduct;
  serialNumber?: string;
  isVerified: boolean;
  showsDetails: boolean;
}

function Product({ product, serialNumber, isVerified, showsDetails }: ProductProps) {
  const { technicalData, features, included } = boxContents(product);
  const { img_url: picture, productName, countryOfOrigin } = product;
  return (
    <View style={styles.product}>
      {picture ? <BoxPicture uri={picture} width={scaleSizeW(235)} /> : null}
      <Text style={styles.line}>{product.segment?.name}</Text>
      <Text style={styles.name}>{productName}</Text>
      <Text style={styles.line}>{serialNumber}</Text>
      {features.length > 0 && (
        <View style={styles.features}>
          {features.map(({ imgUrl }, at) => (
            <Image key={at} source={{ uri: imgUrl }} resizeMode="contain" style={styles.feature} />
          ))}
        </View>
      )}
      {countryOfOrigin ? (
        <Text style={styles.line}>
          {sentenceOf([I18n.t("boxInfo.made_in"), getPlantNameMapping(countryOfOrigin)])}
        </Text>
      ) : null}
      {productName && isVerified ? (
        <Text style={styles.verified}>{I18n.t("boxInfo.can_identify")}</Text>
      ) : null}
      {showsDetails && (
        <>
          <Details
            title={I18n.t("boxInfo.product_info_title")}
            lines={technicalData.map(({ dataName, dataValue }) => `${dataName}: ${dataValue}`)}
          />
          <Details title={I18n.t("boxInfo.supply_title")} lines={included} />
        </>
      )}
    </View>
  );
}

function Details({ title, lines }: { title: string; lines: string[] }) {
  return (
    <View style={styles.details}>
      <Text style={looks.heading}>{title}</Text>
      {lines.map((line, at) => (
        <Text key={at} style={styles.detail}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { paddingBottom: scaleSizeH(24) },
  toggle: {
    alignSelf: "flex-end",
    minHeight: 44,
    marginTop: scaleSizeH(12),
    paddingHorizontal: 16,
    justifyContent: "center",
    borderTopLeftRadius: 22,
    borderBottomLeftRadius: 22,
    backgroundColor: colors.tint,
  },
  toggleText: { ...looks.label, color: colors.primary },
  product: { alignItems: "center", gap: 8, paddingHorizontal: scaleSizeW(24) },
  line: { ...looks.body, textAlign: "center" },
  name: { ...looks.title, textAlign: "center" },
  verified: { ...looks.body, textAlign: "center", color: colors.primary },
  features: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 12 },
  feature: { width: scaleSizeW(50), height: scaleSizeW(50) },
  details: { ...lines.above, width: "100%", marginTop: 12, paddingTop: 16, gap: 6 },
  detail: { ...looks.body, color: colors.quietText },
});
