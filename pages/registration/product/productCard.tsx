import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { sentenceOf } from "#/common/text/sentences";
import { Text } from "#/common/widgets/text";
import { getPlantNameMapping } from "#/foundation/format/languages";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { ProductPicture } from "#/foundation/products/productPicture";
import { useAppSelector } from "#/foundation/store/hooks";
import type { RegisterProductInfo, RegisteredProduct } from "#/foundation/store/records";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikCheckBox } from "#/foundation/widgets/tavikCheckBox";
import { scaleSizeH } from "#/platform/screen";

import { isWarrantyOver, shownManufacturingDate, warrantyTerms } from "./productWarranty";

interface ProductCardProps<Product extends RegisterProductInfo> {
  productInfo?: Product;
  /** White texts, for a dark ground. */
  hasBackground?: boolean;
  showSmallText?: boolean;
  showRegistered?: boolean;
  /** The bare-tool number. */
  showProductNumber?: boolean;
  showSN?: boolean;
  showMadeIn?: boolean;
  /** The link to the product's own page. */
  showDetails?: boolean;
  showWarranty?: boolean;
  showInvoice?: boolean;
  /** The uploaded invoice, if any. */
  invoice?: string;
  registerProductSuccessInfo?: RegisteredProduct;
  /** These two add a tick box. */
  isSelected?: boolean;
  onSelect?: (isSelected: boolean, product: Product) => void;
}

/** One product of a registration. */
export function ProductNormal<Product extends RegisterProductInfo>(
  props: ProductCardProps<Product>,
) {
  const { onSelect, ...shown } = props;
  const { productInfo: product, registerProductSuccessInfo: registered = {} } = shown;
  const { isSelected = false, invoice, showWarranty, showInvoice } = shown;
  if (!product) return null;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {onSelect && (
          <TavikCheckBox
            checked={isSelected}
            accessibilityLabel={product.model}
            checkStatus={() => onSelect(!isSelected, product)}
          />
        )}
        {product.image ? (
          <ProductPicture
            address={product.image}
            quality={30}
            style={[styles.picture, shown.hasBackground && styles.plate]}
            margin={shown.hasBackground ? 6 : 0}
          />
        ) : null}
        <Facts {...shown} productInfo={product} registered={registered} />
      </View>
      {showWarranty && <Warranty product={registered} />}
      <Invoice
        isWarrantyOver={isWarrantyOver(registered)}
        isShown={showInvoice}
        isUploaded={Boolean(invoice)}
      />
    </View>
  );
}

interface FactsProps extends Omit<ProductCardProps<RegisterProductInfo>, "onSelect"> {
  productInfo: RegisterProductInfo;
  registered: RegisteredProduct;
}

function Facts({ productInfo: product, registered, ...props }: FactsProps) {
  const country = useAppSelector((state) => state.login.consumerInfo?.country);
  const colour = props.hasBackground && styles.white;
  const line = [props.showSmallText ? looks.hint : looks.label, colour];
  const manufacturingDate = shownManufacturingDate(
    product,
    registered,
    country,
    Boolean(props.invoice),
  );
  return (
    <View style={styles.facts}>
      {props.showRegistered && (
        <Text style={[line, styles.registered]}>
          <Text style={globalStyleSheet.tavikIcon}>{glyphs.check}</Text>
          {` ${I18n.t("registration.registered")}`}
        </Text>
      )}
      {product.segment3 ? <Text style={line}>{product.segment3}</Text> : null}
      {product.model ? <Text style={[looks.headline, colour]}>{product.model}</Text> : null}
      {props.showProductNumber && (
        <Text style={line}>{`${I18n.t("registration.baretool")}: ${product.baretool ?? ""}`}</Text>
      )}
      {props.showSN && (
        <Text style={line}>{`${I18n.t("registration.serialNumber")}: ${product.sn ?? ""}`}</Text>
      )}
      {manufacturingDate ? (
        <Text style={line}>
          {`${I18n.t("registration.manufacturingDate")}: ${manufacturingDate}`}
        </Text>
      ) : null}
      {props.showMadeIn && product.countryOfOrigin ? (
        <Text style={line}>
          {sentenceOf([
            I18n.t("registration.made_in"),
            getPlantNameMapping(product.countryOfOrigin),
          ])}
        </Text>
      ) : null}
      {props.showDetails && product.model ? <DetailsLink product={product} style={line} /> : null}
    </View>
  );
}

interface DetailsLinkProps {
  product: RegisterProductInfo;
  style: object;
}

function DetailsLink({ product, style }: DetailsLinkProps) {
  const navigation = useAppNavigation();
  const { model, baretool, image, segment3 } = product;
  return (
    <Pressable
      role="link"
      style={styles.details}
      onPress={() => {
        navigation.navigate("productDetail", {
          toolData: {
            productName: model,
            baretoolNum: baretool,
            productImage: image,
            segmentName: segment3,
          },
        });
      }}
    >
      <Text style={[style, styles.underlined]}>{I18n.t("components.show_detail")}</Text>
      <Text style={[style, globalStyleSheet.tavikIcon]}>{glyphs.forward}</Text>
    </Pressable>
  );
}

function Warranty({ product }: { product: RegisteredProduct }) {
  const country = useAppSelector((state) => state.login.consumerInfo?.country);
  const terms = warrantyTerms(product, country);
  if (!terms) return null;
  const { standard, extended } = terms;
  const inMonths = (months: number) => `${months} ${I18n.t("registration.warranty_duration_unit")}`;
  return (
    <View style={styles.warranty}>
      <Line label={I18n.t("myTools.standard_warranty")} value={inMonths(standard.months)} />
      <Line label={I18n.t("registration.warranty_date")} value={standard.until} />
      {extended && (
        <>
          <Line label={I18n.t("registration.extraWarranty")} value={inMonths(extended.months)} />
          <Line label={I18n.t("registration.extra_warranty_date")} value={extended.until} />
        </>
      )}
    </View>
  );
}

const Line = ({ label, value }: { label: string; value: string | null }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={looks.hint}>{value}</Text>
  </View>
);

interface InvoiceProps {
  isWarrantyOver: boolean;
  isShown?: boolean;
  isUploaded: boolean;
}

function Invoice({ isWarrantyOver: isOver, isShown, isUploaded }: InvoiceProps) {
  if (isOver) {
    return (
      <Text style={[styles.invoice, styles.warning]}>
        {I18n.t("registration.warranty_expired")}
      </Text>
    );
  }
  if (!isShown) return null;
  return isUploaded ? (
    <Text style={styles.invoice}>{I18n.t("registration.incentive_title")}</Text>
  ) : (
    <Text style={[styles.invoice, styles.warning]}>
      {I18n.t("registration.cancel_upload_message_title2")}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: "row", alignItems: "center", gap: 14 },
  picture: { width: "24%", aspectRatio: 4 / 3, maxHeight: scaleSizeH(150) },
  // The tools are dark themselves.
  plate: { width: "30%", backgroundColor: colors.ground },
  facts: { flex: 1 },
  white: { color: colors.onDark },
  registered: { color: colors.success, textAlign: "right" },
  details: { flexDirection: "row", alignItems: "center", minHeight: 44, gap: 4, opacity: 0.5 },
  underlined: { textDecorationLine: "underline" },
  warranty: { padding: 10, gap: 4, backgroundColor: colors.paleGround },
  line: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  label: { ...looks.hint, flexShrink: 1, color: colors.quietText },
  invoice: { ...looks.label, color: colors.accent },
  warning: { color: colors.danger },
});
