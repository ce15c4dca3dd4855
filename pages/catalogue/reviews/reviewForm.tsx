import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { useMemberTraits } from "#/foundation/member/traits";
import { I18n } from "#/foundation/text/I18n";
import { StarRating } from "#/foundation/widgets/starRating";
import { TextArea } from "#/foundation/widgets/textArea";
import type { FieldRef } from "#/platform/fieldFocus/contract";
import type { PickedPicture } from "#/platform/pictures/contract";
import { scaleSizeW } from "#/platform/screen";

import { PhotoStrip } from "./photoStrip";
import type { ReviewDraft } from "./reviewDraft";

interface ReviewFormProps {
  draft: ReviewDraft;
  placeholder: string;
  commentRef?: FieldRef;
  onChange: (change: Partial<ReviewDraft>) => void;
  onAddPhotos: (photos: readonly PickedPicture[]) => void;
}

/** Asks for stars, words and photos. */
export function ReviewForm(props: ReviewFormProps) {
  const { draft, placeholder, commentRef, onChange, onAddPhotos } = props;
  const { stars, comment, photos } = draft;
  const { takesNoReviewPhotos } = useMemberTraits();
  const question = I18n.t("myTools.user_review");
  return (
    <View style={styles.form}>
      <Text role="heading" style={styles.question}>
        {question}
      </Text>
      <View style={styles.stars}>
        <StarRating
          rating={stars}
          starSize={scaleSizeW(36)}
          selectedStar={(star) => onChange({ stars: star })}
        />
        <Text style={styles.level}>{I18n.t("myTools.review_level")[stars - 1]}</Text>
      </View>
      <TextArea
        ref={commentRef}
        label={question}
        placeholder={placeholder}
        text={comment}
        maxLength={500}
        rows={5}
        onChange={(text) => onChange({ comment: text })}
      />
      {!takesNoReviewPhotos && (
        <PhotoStrip
          photos={photos}
          onAdd={onAddPhotos}
          onRemove={(photo) => onChange({ photos: photos.filter((other) => other !== photo) })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16, gap: 16 },
  question: { ...looks.heading, textAlign: "center" },
  stars: { alignItems: "center", gap: 4 },
  level: { ...looks.label, color: colors.quietText },
});
