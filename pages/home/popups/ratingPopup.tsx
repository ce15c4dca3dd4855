import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import loginScan from "#/assets/images/login_scan.png";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { PopupCard } from "#/foundation/widgets/popupCard";
import { StarRating } from "#/foundation/widgets/starRating";
import { TouchableButton } from "#/foundation/widgets/touchableButton";

import { postponeRating, rateApp } from "./appRating";

export function RatingPopup({ onDone }: { onDone: () => void }) {
  const [stars, setStars] = useState(5);
  return (
    <PopupCard
      onClose={() => {
        postponeRating();
        onDone();
      }}
    >
      <Image source={loginScan} style={styles.picture} />
      <Text style={styles.text}>{I18n.t("home.index.android_rate")}</Text>
      <View style={styles.stars}>
        <StarRating rating={stars} starSize={30} selectedStar={setStars} />
      </View>
      <TouchableButton
        text={I18n.t("common.confirm")}
        onPress={() => {
          rateApp(stars);
          onDone();
        }}
      />
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: 120, height: 120, alignSelf: "center" },
  text: { ...looks.body, textAlign: "center" },
  stars: { alignItems: "center" },
});
