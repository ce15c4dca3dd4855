import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { pageNamed } from "#/foundation/navigation/routeParams";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import type { FeatureCard } from "#/foundation/products/productDetails";
import { I18n } from "#/foundation/text/I18n";
import { scaleSizeW } from "#/platform/screen";

import { type Feature, features } from "./features";

interface ProductFeaturesProps {
  productName: string;
  /** From the back end. */
  cards: readonly FeatureCard[];
  /** Those that are built into the app. They come last. */
  own: readonly Feature[];
}

/** What makes a product special. A press on a picture tells more. */
export const ProductFeatures = ({ productName, cards, own }: ProductFeaturesProps) => (
  <View>
    {cards.map((card, at) => (
      <Card key={at} productName={productName} card={card} picture={{ uri: card.imgUrl }} />
    ))}
    {own.map((feature) => (
      <Card
        key={feature}
        productName={productName}
        card={ownCard(feature)}
        picture={features[feature].icon}
      />
    ))}
  </View>
);

const ownCard = (feature: Feature): FeatureCard => ({
  hyperLink: "featureView",
  featureType: feature,
  firstText: I18n.t(`productDetail.${feature}.firstText`),
  secondText: I18n.t(`productDetail.${feature}.secondText`),
  ebookName: features[feature].ebookName,
});

interface CardProps {
  productName: string;
  card: FeatureCard;
  picture: ImageSourcePropType;
}

function Card({ productName, card, picture }: CardProps) {
  const { hyperLink, featureType = "", firstText: title = "", secondText, ebookName = "" } = card;
  const navigation = useAppNavigation();
  const open = (link: string) => {
    onTrackEvent(`${eventNameObject.tools_for_you.hitTools.turnToDetailEbook} - ${ebookName}`, {
      category: eventCategoryObject.toolsForYou,
      label: productName,
    });
    // These parameters are for "featureView". Any other page opens only if it needs none.
    const canOpen = link === "featureView" || pageNamed(link) !== undefined;
    const page = canOpen ? pageNamed(link, { featureType, title }) : undefined;
    if (page) navigation.navigate(page.name, page.params);
  };
  const image = <Image source={picture} resizeMode="contain" style={styles.picture} />;
  return (
    <View style={styles.card}>
      {hyperLink ? (
        <Pressable role="button" accessibilityLabel={title} onPress={() => open(hyperLink)}>
          {image}
        </Pressable>
      ) : (
        image
      )}
      <View style={styles.texts}>
        <Text style={looks.heading}>{title}</Text>
        <Text numberOfLines={3} style={styles.description}>
          {secondText}
        </Text>
      </View>
    </View>
  );
}

const side = scaleSizeW(90);

const styles = StyleSheet.create({
  card: { ...lines.above, flexDirection: "row", alignItems: "center", gap: 16, padding: 16 },
  picture: { width: side, height: side },
  texts: { flex: 1, gap: 4 },
  description: { ...looks.label, color: colors.quietText },
});
