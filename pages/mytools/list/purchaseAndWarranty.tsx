import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { colorScale } from "#/common/looks/palettes";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { ConsumerTool } from "#/foundation/api/myTools";
import { bundledFS } from "#/foundation/member/warranties";
import { traitsOf } from "#/foundation/settings/countries";
import { dateFormat } from "#/foundation/text/dates";
import { I18n } from "#/foundation/text/I18n";
import { scaleSizeW } from "#/platform/screen";

import { coverOf, daysLeft, isCharger, isWarrantyValid, runsFromManufacture } from "../warranty";

interface PurchaseAndWarrantyProps {
  tool: ConsumerTool;
  /** The member's, not the tool's. */
  country: string | undefined;
  onTerms: () => void;
}

/** When a tool was bought or made, how long it is covered, and who sold it. */
export function PurchaseAndWarranty({ tool, country, onTerms }: PurchaseAndWarrantyProps) {
  const hasFullService = bundledFS(tool);
  const isValid = isWarrantyValid(tool.estimateWarrantyEnd);
  const cover = coverOf(tool);
  const isEndKnown = Boolean(cover.end);
  return (
    <View style={styles.rows}>
      {runsFromManufacture(tool, country) ? (
        <Row label={I18n.t("myTools.manufacturingDate")}>
          {dateFormat(tool.manufacturingDateTime)}
        </Row>
      ) : (
        <Row label={I18n.t("myTools.purchased_date")}>{dateFormat(tool.purchaseDate)}</Row>
      )}
      <Row label={cover.label}>{dateFormat(cover.end)}</Row>
      <Row
        label={I18n.t(hasFullService ? "fullService.fs_left" : "myTools.warranty_Left")}
        mark={
          <Text style={[styles.mark, !isValid && styles.over]}>
            {hasFullService ? glyphs.shieldInHand : glyphs.warrantySeal}
          </Text>
        }
      >
        {/* The warranty of another maker's tool is unknown, not expired. */}
        {isEndKnown ? daysLeft(cover.end) : null}
      </Row>
      {traitsOf(country).showsWarrantyTerms && (
        <Pressable role="link" style={styles.terms} onPress={onTerms}>
          <Text style={[looks.label, looks.link]}>{I18n.t("myTools.tcOfWarranty")}</Text>
        </Pressable>
      )}
      {tool.fromSeller ? (
        <Row label={`${I18n.t("registration.from_seller")}:`}>{tool.fromSeller}</Row>
      ) : null}
    </View>
  );
}

/** A shorter form, for the card of a tool that is being repaired. */
export function CoverInService({ tool }: { tool: ConsumerTool }) {
  const cover = coverOf(tool);
  return (
    <View style={styles.rows}>
      <Row isShort label={cover.label}>
        {dateFormat(cover.end)}
      </Row>
      {isCharger(tool) && (
        <Row isShort label={I18n.t("eRepair.manufacturingDate")}>
          {tool.manufacturingDate}
        </Row>
      )}
    </View>
  );
}

interface RowProps {
  label: string;
  /** The label takes no more room than it needs. */
  isShort?: boolean;
  /** Stands behind the value. */
  mark?: ReactNode;
  children: string | null | undefined;
}

const Row = ({ label, isShort, mark, children }: RowProps) => (
  <View style={styles.row}>
    <Text style={[styles.label, !isShort && styles.column]}>{label}</Text>
    <Text style={styles.value}>{children}</Text>
    {mark}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  label: { ...looks.label, flexShrink: 1, color: colors.quietText },
  column: { width: scaleSizeW(162) },
  value: { ...looks.label, flexShrink: 1 },
  mark: { ...glyphLook(20), color: colors.primary },
  over: { color: colorScale.TAVIK_GRAY_70 },
  terms: { minHeight: 44, justifyContent: "center" },
});
