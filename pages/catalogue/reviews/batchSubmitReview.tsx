import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { useBackAction } from "#/common/navigation/useBackAction";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { showFailure } from "#/foundation/api/showFailure";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { useSubmission } from "#/foundation/uploads/useSubmission";
import { Loading } from "#/foundation/widgets/loading";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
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
  const thank = useThanks();
  /** The comments, by the ids of their tools. */
  const fields = useFieldFocus();
  const { isRunning, canCancel, submit, goBack } = useSubmission();

  const change = (id: number, changeOf: (card: ReviewCardState) => Partial<ReviewCardState>) =>
    setCards((current) =>
      current.map((card) => (card.tool.id === id ? { ...card, ...changeOf(card) } : card)),
    );
  const addPhotos = (id: number, added: readonly PickedPicture[]) => {
    change(id, (card) => ({ photos: [...card.photos, ...added] }));
    submit(({ signal }) => photos.store(added, signal));
  };

  const pressSubmit = () => {
    onTrackEvent(eventNameObject.submit_review, { category: "review" });
    const incomplete = cards.find(lacksComment);
    if (incomplete) {
      const { id } = incomplete.tool;
      change(id, () => ({ isOpen: true }));
      return fields.ask(String(id), I18n.t("productReview.rating_less_than_4"));
    }
    submit(async ({ signal, beginSending }) => {
      // Includes photos whose upload has failed or was cancelled before.
      const wanted = cards.flatMap((card) => (card.isSaved ? [] : card.photos));
      await photos.store(wanted, signal);
      beginSending();
      const points: number[] = [];
      const failures: unknown[] = [];
      const send = async (card: ReviewCardState) => {
        try {
          points.push(await card.send(card, photos.addressesOf(card.photos)));
          change(card.tool.id, () => ({ isSaved: true, isOpen: false }));
        } catch (failure) {
          failures.push(failure);
        }
      };
      await Promise.all(cards.map(send));
      if (signal.aborted) return;
      if (failures.length > 0) showFailure(failures[0]);
      else thank(points.reduce((sum, earned) => sum + earned, 0));
    });
  };
  const leave = () => goBack(() => navigation.goBack());
  useBackAction(() => {
    leave();
    return true;
  });

  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("productReview.submit_review")} backFunc={leave} />
      <KeyboardScroll ref={fields.form}>
        {cards.map((card) => (
          <ReviewCard
            key={card.tool.id}
            card={card}
            commentRef={fields.refOf(String(card.tool.id))}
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
      {isRunning && <Loading canCancel={canCancel} />}
    </View>
  );
}

const styles = StyleSheet.create({ footer: { padding: 16 } });
