import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { reviewApi } from "#/foundation/api/reviews";
import { useReply } from "#/foundation/api/useReply";
import { useTimeLimit } from "#/foundation/api/useTimeLimit";
import type { RouteParams } from "#/foundation/navigation/routeParams";
import { useAppNavigation, useRouteParams } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import { ProductInfo } from "#/foundation/products/productInfo";
import { loginCheck } from "#/foundation/session/memberSession";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { Divider } from "#/foundation/widgets/divider";
import { Loading } from "#/foundation/widgets/loading";
import { FailedRest } from "#/foundation/widgets/noRows";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { useFieldFocus } from "#/foundation/widgets/useFieldFocus";
import { KeyboardScroll } from "#/platform/keyboard";

import { photoStore } from "./photoStore";
import { emptyDraft, lacksComment, reviewSender } from "./reviewDraft";
import { ReviewForm } from "./reviewForm";
import { useThanks } from "./useThanks";

/** Takes the first review of a tool, or the second. */
export function SubmitReview() {
  const tool = useRouteParams<"submitReview">();
  // A link can switch this page to another tool. The key then empties the form, which was about the first one.
  return <Review key={`${tool.productId}/${tool.rId}`} tool={tool} />;
}

function Review({ tool }: { tool: RouteParams["submitReview"] }) {
  const navigation = useAppNavigation();
  const [draft, setDraft] = useState(emptyDraft);
  const [photos] = useState(photoStore);
  const [sendReview] = useState(() => reviewSender(tool));
  const fields = useFieldFocus<"comment">();
  const product = useReply({
    about: tool.productId,
    ask: reviewApi.getProductInfoByProductId,
    // The tool can be reviewed even if its card can't be loaded.
    isSilent: true,
  });
  const isWaitingForProduct = useTimeLimit(product.isWaiting);
  const review = useReply({
    ask: async () => {
      const checkLogin = loginCheck();
      await photos.store(draft.photos);
      checkLogin();
      return sendReview(draft, photos.addressesOf(draft.photos));
    },
    onReply: useThanks(),
    holdsEverything: true,
  });

  const pressSubmit = () => {
    onTrackEvent(eventNameObject.submit_review, { category: "review" });
    if (lacksComment(draft))
      return fields.ask("comment", I18n.t("productReview.rating_less_than_4"));
    review.send();
  };

  const isSecond = tool.rId !== undefined;
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle
        title={I18n.t(
          isSecond ? "productReview.submit_review_again" : "productReview.submit_review",
        )}
      />
      <KeyboardScroll ref={fields.form}>
        <View style={styles.section}>
          {product.failure ? (
            <FailedRest failure={product.failure} onRetry={product.askAgain} />
          ) : (
            <ProductInfo item={product.reply?.data.data ?? {}} />
          )}
        </View>
        <Divider />
        <ReviewForm
          draft={draft}
          placeholder={I18n.t(
            isSecond ? "productReview.placeholder1" : "productReview.placeholder2",
          )}
          commentRef={fields.refOf("comment")}
          onChange={(change) => setDraft((current) => ({ ...current, ...change }))}
          onAddPhotos={(added) =>
            setDraft((current) => ({ ...current, photos: [...current.photos, ...added] }))
          }
        />
        <View style={styles.section}>
          <TouchableButton
            text={I18n.t("myTools.submit_review_button")}
            onPress={whenFocused(navigation, pressSubmit)}
          />
        </View>
      </KeyboardScroll>
      {isWaitingForProduct && <Loading />}
    </View>
  );
}

const styles = StyleSheet.create({ section: { padding: 16 } });
