import { type ReactNode, useState } from "react";
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";

import certificate from "#/assets/images/certificate.png";
import fullServicePicture from "#/assets/images/full_service.png";
import indonesianTerms from "#/assets/images/ID_TC.png";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { COLOR } from "#/common/looks/palettes";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { ConsumerTool } from "#/foundation/api/myTools";
import { bundledFS } from "#/foundation/member/warranties";
import type { RegisteredTool } from "#/foundation/navigation/params/mytools";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { traitsOf } from "#/foundation/settings/countries";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { dateFormat } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";
import { PictureWindow } from "#/foundation/widgets/pictureViewer";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { scaleSizeH, scaleSizeW } from "#/platform/screen";

import { coverOf, runsFromManufacture, showsManufacturingDate } from "../warranty";
import { masked } from "./masked";

/** Shows at a service centre what a tool is registered for. */
export function Certification() {
  const { item: tool } = useRouteParams<"certification">();
  const hasFullService = bundledFS(tool);
  return (
    <View style={[globalStyleSheet.container, styles.page]}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("myTools.certification")} isDeepColor />
      <ScrollView contentContainerStyle={styles.scroll}>
        <View style={styles.card}>
          <View style={styles.band}>
            <TavikHeaderWithLogo logo width={100} />
          </View>
          <Image
            source={hasFullService ? fullServicePicture : certificate}
            resizeMode="contain"
            style={styles.picture}
          />
          <Text style={styles.title}>
            {I18n.t(hasFullService ? "fullService.certificate" : "myTools.warranty_certificate")}
          </Text>
          <Text style={styles.declaration}>
            {I18n.t(hasFullService ? "fullService.announce" : "myTools.announce")}
          </Text>
          <View style={styles.details}>
            <View style={styles.facts}>
              <Facts tool={tool} />
            </View>
            <View style={styles.side}>
              {tool.imgUrl ? (
                <Image
                  source={{ uri: tool.imgUrl }}
                  resizeMode="contain"
                  style={styles.toolPicture}
                />
              ) : (
                <View style={styles.toolPicture} />
              )}
              {tool.isHeavyDuty === 1 && (
                <View style={styles.badge}>
                  <Text style={styles.badgeText}>{I18n.t("myTools.heavy")}</Text>
                  <Text style={styles.badgeText}>{I18n.t("myTools.duty")}</Text>
                </View>
              )}
            </View>
          </View>
          {hasFullService ? (
            <FullServiceNote tool={tool} />
          ) : (
            <Text style={styles.note}>{I18n.t("myTools.announce2")}</Text>
          )}
        </View>
      </ScrollView>
    </View>
  );
}

function Facts({ tool }: { tool: RegisteredTool }) {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  const { grantsWarrantyWithoutInvoice, showsWarrantyTerms } = traitsOf(country);
  const { serialNum = "", baretoolNum = "", standardExpireDate, extendExpireDate } = tool;
  const needsNoInvoice = grantsWarrantyWithoutInvoice && Boolean(tool.standardWarrantyFinallyDate);
  const standardEnd = needsNoInvoice ? tool.standardWarrantyFinallyDate : standardExpireDate;
  return (
    <>
      <Text style={styles.name}>{tool.productName}</Text>
      <Text style={looks.label}>{I18n.t("myTools.sn", { serialNum })}</Text>
      <Text style={looks.label}>{I18n.t("myTools.bt", { baretoolNum })}</Text>
      {showsManufacturingDate(tool, country) && tool.manufacturingDate ? (
        <Text style={looks.label}>
          {`${I18n.t("registration.manufacturingDate")}:${tool.manufacturingDate}`}
        </Text>
      ) : null}
      {showsWarrantyTerms && <Terms />}
      {runsFromManufacture(tool, country) ? (
        <Fact title={I18n.t("registration.manufacturingDate")}>
          {dateFormat(tool.manufacturingDateTime)}
        </Fact>
      ) : (
        <Fact title={I18n.t("myTools.purchase_date")}>{dateFormat(tool.purchaseDate)}</Fact>
      )}
      {bundledFS(tool) ? (
        <Fact title={coverOf(tool).label}>{dateFormat(coverOf(tool).end)}</Fact>
      ) : (
        <Fact title={I18n.t("myTools.standard_warranty")}>{dateFormat(standardExpireDate)}</Fact>
      )}
      {needsNoInvoice && (
        <Fact title={I18n.t("registration.warranty_date")}>{dateFormat(standardEnd)}</Fact>
      )}
      {extendExpireDate !== standardEnd && (
        <Fact title={I18n.t("registration.extraWarranty")}>{dateFormat(extendExpireDate)}</Fact>
      )}
      <Fact title={I18n.t("myTools.registered_mobile")}>{masked(tool.registerMobile, 3)}</Fact>
      <Fact title={I18n.t("myTools.registered_person")}>{masked(tool.registerPerson, 2)}</Fact>
    </>
  );
}

const Fact = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text style={styles.factTitle}>{title}</Text>
    <Text style={looks.label}>{children}</Text>
  </View>
);

function Terms() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable role="link" style={styles.terms} onPress={() => setOpen(true)}>
        <Text style={[looks.label, looks.link]}>{I18n.t("myTools.tcOfWarranty")}</Text>
      </Pressable>
      <PictureWindow visible={isOpen} pictures={[indonesianTerms]} onClose={() => setOpen(false)} />
    </>
  );
}

function FullServiceNote({ tool }: { tool: ConsumerTool }) {
  const navigation = useAppNavigation();
  const { baretoolNum = "", serialNum = "" } = tool;
  return (
    <Text style={styles.note}>
      {`${I18n.t("fullService.announce2")} `}
      <Text
        role="link"
        style={styles.link}
        onPress={() => navigation.navigate("clause", { type: "fs", baretoolNum, serialNum })}
      >
        {I18n.t("message.here")}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.band },
  scroll: { alignItems: "center", paddingVertical: 16 },
  card: { width: scaleSizeW(345), backgroundColor: colors.ground },
  band: { overflow: "hidden", backgroundColor: colors.primary },
  picture: { width: 200, height: 100, alignSelf: "center", marginTop: 16 },
  title: { ...looks.heading, color: colors.primary, textAlign: "center", margin: 12 },
  declaration: {
    ...looks.label,
    ...lines.below,
    marginHorizontal: 16,
    paddingBottom: 12,
    textAlign: "center",
  },
  details: { ...lines.below, flexDirection: "row", marginHorizontal: 16, paddingVertical: 12 },
  facts: { flex: 1, gap: 6 },
  name: { ...looks.body, ...looks.bold },
  factTitle: { ...looks.hint, color: colors.faintText },
  terms: { minHeight: 44, justifyContent: "center" },
  side: { alignItems: "center", gap: scaleSizeH(12) },
  toolPicture: { width: scaleSizeW(125), height: scaleSizeW(125) },
  badge: {
    width: 60,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#DC2226",
  },
  badgeText: {
    ...looks.hint,
    ...looks.bold,
    lineHeight: 15,
    color: colors.card,
    textTransform: "uppercase",
  },
  note: { ...looks.hint, margin: 16, color: colors.quietText },
  link: { color: COLOR.tavikLightBlue, textDecorationLine: "underline" },
});
