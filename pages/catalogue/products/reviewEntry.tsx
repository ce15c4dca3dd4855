import { Image, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { ReviewItem } from "#/foundation/api/reviews";
import { I18n } from "#/foundation/text/I18n";
import { UserIcon } from "#/foundation/widgets/icons";
import { StarRating } from "#/foundation/widgets/starRating";

import { FoldedReviews } from "../reviews/reviewInfo";

interface ReviewEntryProps {
  entry: ReviewItem;
  isOpen: boolean;
  onOpen: () => void;
  /** Also takes a like back. */
  onLike: () => void;
}

/** What one member says of a product, and how many others like that. */
export function ReviewEntry({ entry, isOpen, onOpen, onLike }: ReviewEntryProps) {
  const {
    avatarUrl,
    consumerName,
    description,
    rating = 0,
    isPraise = false,
    praiseNum = 0,
  } = entry;
  return (
    <View style={styles.entry}>
      <View style={styles.author}>
        <View style={styles.circle}>
          {avatarUrl ? (
            <Image source={{ uri: avatarUrl }} style={styles.picture} />
          ) : (
            <UserIcon fill={colors.faintText} width={20} height={20} />
          )}
        </View>
        <View style={styles.names}>
          <Text style={[looks.label, looks.bold]}>{consumerName}</Text>
          <Text style={styles.description}>{description}</Text>
        </View>
      </View>
      <StarRating disabled rating={rating} starSize={14} />
      <FoldedReviews entry={entry} isOpen={isOpen} onOpen={onOpen} />
      <View style={styles.likes}>
        <Pressable
          role="checkbox"
          aria-checked={isPraise}
          accessibilityLabel={I18n.t("productReview.like")}
          style={styles.like}
          onPress={onLike}
        >
          <Text style={[styles.thumb, isPraise && styles.liked]}>{glyphs.thumbUp}</Text>
        </Pressable>
        <Text style={looks.label}>{praiseNum}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { ...lines.below, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  author: { flexDirection: "row", alignItems: "center", gap: 12, paddingBottom: 8 },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.card,
  },
  picture: { width: 40, height: 40 },
  names: { flex: 1 },
  description: { ...looks.hint, color: colors.quietText },
  likes: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end" },
  like: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  thumb: { ...glyphLook(20), color: colors.quietText },
  liked: { color: colors.primary },
});
