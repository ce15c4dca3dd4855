import { ScrollView, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { MatchingProduct } from "#/foundation/api/products";
import { useAppSelector } from "#/foundation/store/hooks";
import { I18n } from "#/foundation/text/I18n";
import { Divider } from "#/foundation/widgets/divider";
import { FailedRest } from "#/foundation/widgets/noRows";

import { featuresOf } from "./features";
import type { LoadedDetails } from "./loadDetails";
import { MatchingProducts } from "./matchingProducts";
import { ProductFeatures } from "./productFeatures";

interface ProductInformationProps {
  productName: string;
  /** Absent until they have come. */
  details?: LoadedDetails;
  matching: readonly MatchingProduct[];
  /** Why they have not. */
  failure?: string;
  onRetry: () => void;
}

/** What can be said of any tool of a model. */
export function ProductInformation(props: ProductInformationProps) {
  const { productName, details, matching, failure, onRetry } = props;
  const country = useAppSelector(({ login }) => login.consumerInfo?.country);
  return (
    <ScrollView>
      <View style={styles.section}>
        <Text style={looks.heading}>{I18n.t("myTools.technical_data")}</Text>
        {details?.technicalData.map(({ dataName, dataValue }, at) => (
          <View key={at} style={styles.row}>
            <Text style={styles.name}>{dataName}</Text>
            <Text style={styles.value}>{dataValue}</Text>
          </View>
        ))}
        {failure && <FailedRest failure={failure} onRetry={onRetry} />}
      </View>
      {details && details.included.length > 0 && (
        <>
          <Divider />
          <View style={styles.section}>
            <Text style={looks.heading}>{I18n.t("myTools.include")}</Text>
            {details.included.map((item, at) => (
              <Text key={at} style={looks.label}>
                {item}
              </Text>
            ))}
          </View>
        </>
      )}
      {matching.length > 0 && (
        <>
          <Divider />
          <MatchingProducts products={matching} />
        </>
      )}
      {details && (
        <ProductFeatures
          productName={productName}
          cards={details.features}
          own={featuresOf(productName, country)}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  section: { padding: 16, gap: 8 },
  row: { flexDirection: "row", gap: 16 },
  name: { ...looks.label, flex: 1 },
  value: { ...looks.label, flex: 1, textAlign: "right", color: colors.faintText },
});
