import { FlatList } from "react-native";

import { withErrorBoundary } from "#/common/widgets/errorBoundary";
import type { CampaignCouponEntry } from "#/foundation/api/campaigns";
import type { HotDealGroup } from "#/foundation/campaigns/hotDeals";
import { Divider } from "#/foundation/widgets/divider";

import { AllProduct } from "./allProduct";
import { Campaign } from "./campaign";
import { ProductRow, productRowHeight } from "./productRow";
import { namesProducts, paysRandomCash } from "./rewards";

interface CampaignRewardsProps {
  campaign: HotDealGroup;
  coupons?: CampaignCouponEntry;
  /** Hides what this event doesn't earn. */
  triggerEvent?: string;
}

/** A campaign with all that it gives. It scrolls as one list, of which only the rows in sight are drawn. */
export function CampaignRewards({ campaign, coupons, triggerEvent }: CampaignRewardsProps) {
  const hasProducts = namesProducts(campaign);
  const hasRandomCash = paysRandomCash(campaign);
  return (
    <FlatList
      data={hasProducts ? campaign.campaignDetails : []}
      keyExtractor={(_row, at) => String(at)}
      getItemLayout={(_rows, index) => ({
        index,
        length: productRowHeight,
        offset: productRowHeight * index,
      })}
      renderItem={withErrorBoundary(({ item }) => (
        <ProductRow row={item} {...{ hasRandomCash, triggerEvent }} />
      ))}
      ListHeaderComponent={
        <>
          <Campaign item={campaign} />
          <Divider />
          {!hasProducts && <AllProduct campaign={campaign} coupons={coupons?.coupon ?? []} />}
        </>
      }
    />
  );
}
