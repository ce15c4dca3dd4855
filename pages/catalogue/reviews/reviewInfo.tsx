import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { textsOf } from "#/foundation/api/lists";
import type { ProductRatingDto, ReviewItem } from "#/foundation/api/reviews";
import { getCompressImage } from "#/foundation/device/pictures";
import { I18n } from "#/foundation/text/I18n";
import { useTextFit } from "#/platform/textFit";
import type { TextFitProps } from "#/platform/textFit/contract";

import { PhotoRows } from "./photoRows";

const labels = { first: "myTools.initial_review", second: "myTools.second_review" } as const;

interface ReviewInfoProps {
  review: ProductRatingDto;
  reviewCount: keyof typeof labels;
  /** Shows only the date and the comment. */
  isFolded?: boolean;
  /** Measures the comment, and cuts it. */
  commentFit?: TextFitProps;
}

/** One review: when it was written, what it says and shows, and what the maker answers. */
export function ReviewInfo({ review, reviewCount, isFolded, commentFit }: ReviewInfoProps) {
  const { comments, commentsDate, replyContent, replyTime } = review;
  const photos = textsOf(review.imgs);
  return (
    <View style={[styles.review, !isFolded && lines.below]}>
      <View style={styles.row}>
        <Text style={styles.label}>{I18n.t(labels[reviewCount])}</Text>
        <Text style={styles.date}>{commentsDate}</Text>
      </View>
      {comments ? (
        <Text {...commentFit} style={looks.label}>
          {comments}
        </Text>
      ) : null}
      {!isFolded && photos.length > 0 && (
        <PhotoRows pictures={photos.map((address) => ({ uri: getCompressImage(address, 10) }))} />
      )}
      {!isFolded && replyContent ? (
        <View style={styles.reply}>
          <Text aria-hidden style={styles.replyMark}>
            {glyphs.reply}
          </Text>
          <View style={styles.replyText}>
            <View style={styles.row}>
              <Text style={styles.label}>{`${I18n.t("productReview.fromTavik")}:`}</Text>
              <Text style={styles.date}>{replyTime}</Text>
            </View>
            <Text style={looks.label}>{replyContent}</Text>
          </View>
        </View>
      ) : null}
    </View>
  );
}

interface FoldedReviewsProps {
  entry: ReviewItem;
  isOpen: boolean;
  onOpen: () => void;
}

/** One member's first and second review of a tool, cut to two lines until somebody opens them. */
export function FoldedReviews({ entry, isOpen, onOpen }: FoldedReviewsProps) {
  const { status = 0, productRatingDtoList } = entry;
  const [first, second] = productRatingDtoList ?? [];
  const comments = first?.comments ?? "";
  const { props: twoLines, fits } = useTextFit(comments, 2);
  if (!first) return null;

  const isAlone = status === 1 && textsOf(first.imgs).length === 0;
  const hasMore = !isAlone || comments !== "" || Boolean(first.replyContent);
  // Nothing is hidden if there is only a comment and it fits in two lines.
  const isWhole = isOpen || (isAlone && comments !== "" && fits);
  return (
    <View>
      <ReviewInfo
        review={first}
        reviewCount="first"
        isFolded={!isWhole}
        commentFit={isOpen ? undefined : twoLines}
      />
      {isOpen && status > 3 && second && <ReviewInfo review={second} reviewCount="second" />}
      {!isWhole && (
        <View style={lines.below}>
          {hasMore && (
            <Pressable role="button" style={styles.more} onPress={onOpen}>
              <Text style={styles.moreText}>{I18n.t("productReview.show_all")}</Text>
              <Text aria-hidden style={styles.moreMark}>
                {glyphs.down}
              </Text>
            </Pressable>
          )}
        </View>
      )}
    </View>
  );
}

/** Which rows of a list are open, by position, so that they stay open after a refresh. */
export function useOpenRows() {
  const [rows, setRows] = useState<ReadonlySet<number>>(new Set());
  return {
    /** For the list's `extraData`. */
    rows,
    open: (at: number) => setRows((before) => new Set(before).add(at)),
  };
}

const styles = StyleSheet.create({
  review: { paddingVertical: 12, gap: 8 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  label: { ...looks.label, ...looks.medium, flexShrink: 1 },
  date: { ...looks.hint, color: colors.quietText },
  reply: { flexDirection: "row", gap: 8, padding: 12, backgroundColor: colors.card },
  replyMark: { ...glyphLook(16), color: colors.primary },
  replyText: { flex: 1, gap: 4 },
  more: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: 4,
  },
  moreText: { ...looks.label, color: colors.primary },
  moreMark: { ...glyphLook(14), color: colors.primary },
});
