import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { useReply } from "#/foundation/api/useReply";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { showHint } from "#/foundation/overlays/showHint";
import { loginCheck } from "#/foundation/session/memberSession";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { KeyboardScroll } from "#/platform/keyboard";
import type { PickedPicture } from "#/platform/pictures/contract";

import { photoStore } from "./photoStore";
import { ReviewCard, type ReviewCardState, reviewCards } from "./reviewCard";
import { lacksComment } from "./reviewDraft";
import { useThanks } from "./useThanks";

/** Takes the first reviews of all tools that were just registered. */
export function BatchSubmitReview() {
  const navigation = useAppNavigation();
  const { product } = useRouteParams<"batchSubmitReview">();
  const [cards, setCards] = useState(() => reviewCards(product));
  const [photos] = useState(photoStore);

  const change = (id: number, changeOf: (card: ReviewCardState) => Partial<ReviewCardState>) =>
    setCards((current) =>
      current.map((card) => (card.tool.id === id ? { ...card, ...changeOf(card) } : card)),
    );
  const upload = useReply({
    ask: (added: readonly PickedPicture[]) => photos.store(added),
    holdsEverything: true,
  });
  const addPhotos = (id: number, added: readonly PickedPicture[]) => {
    change(id, (card) => ({ photos: [...card.photos, ...added] }));
    upload.send(added);
  };
  const reviews = useReply({
    ask: async () => {
      const checkLogin = loginCheck();
      // Includes photos whose upload has failed before.
      await photos.store(cards.flatMap((card) => (card.isSaved ? [] : card.photos)));
      checkLogin();
      const attempts = await Promise.allSettled(
        cards.map(async (card) => {
          const earned = await card.send(card, photos.addressesOf(card.photos));
          change(card.tool.id, () => ({ isSaved: true, isOpen: false }));
          return earned;
        }),
      );
      return attempts.reduce((sum, attempt) => {
        if (attempt.status === "rejected") throw attempt.reason;
        return sum + attempt.value;
      }, 0);
    },
    onReply: useThanks(),
    holdsEverything: true,
  });

  const pressSubmit = () => {
    onTrackEvent(eventNameObject.submit_review, { category: "review" });
    if (cards.some(lacksComment)) return showHint(I18n.t("productReview.rating_less_than_4"));
    reviews.send();
  };

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("productReview.submit_review")} />
      <KeyboardScroll>
        {cards.map((card) => (
          <ReviewCard
            key={card.tool.id}
            card={card}
            onChange={(changes) => change(card.tool.id, () => changes)}
            onAddPhotos={(added) => addPhotos(card.tool.id, added)}
          />
        ))}
        <View style={styles.footer}>
          <TouchableButton
            text={I18n.t("myTools.submit_review_button")}
            onPress={whenFocused(navigation, pressSubmit)}
          />
        </View>
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({ footer: { padding: 16 } });
