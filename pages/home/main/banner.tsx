import { eventCategoryObject, eventNameObject } from "#/foundation/analytics/eventNames";
import { onTrackEvent } from "#/foundation/analytics/tealium";
import { useAppNavigation } from "#/foundation/navigation/useAppNavigation";
import { whenFocused } from "#/foundation/navigation/whenFocused";
import type { BannerAd } from "#/foundation/store/records";
import { Carousel } from "#/foundation/widgets/carousel";

/** The advertisements. Each opens a page of its own. */
export function Banner({ source }: { source: readonly BannerAd[] }) {
  const navigation = useAppNavigation();
  const open = (ad: BannerAd) => {
    const { advertisements } = eventNameObject;
    onTrackEvent(advertisements, { category: eventCategoryObject.homePage, label: ad.adName });
    navigation.push("bannerDetail", { content: ad });
  };
  const pages = source.map((ad) => ({
    picture: ad.imgBlobId,
    label: ad.adName,
    onPress: whenFocused(navigation, () => open(ad)),
  }));
  return <Carousel pages={pages} height={300} />;
}
