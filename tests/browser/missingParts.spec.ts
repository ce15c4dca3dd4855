import { expect, test } from "./app";
import { scriptReply } from "./steps/desk";

test.use({ member: "faisal" });

const coupon = { id: 2, couponDto: { id: 7, couponName: "Bit set" } };
const review = { id: 3, comments: "Runs quietly" };

for (const { record, page, tab, path, method = "POST", data, shows } of [
  {
    record: "a coupon without its offer",
    page: "coupon",
    path: "/api/coupon-service/user/coupon/app/findUserCouponPageable",
    data: { userCouponDtos: [{ id: 1 }, coupon], validNum: 2, usedNum: 0, expiredNum: 0 },
    shows: "Bit set",
  },
  {
    record: "a review without photos",
    page: "reviewCenter",
    tab: "Reviewed",
    path: "/api/product-service/productRating/reviewList",
    data: { content: [{ id: 1, status: 1, productRatingDtoList: [review] }], totalElements: 1 },
    shows: "Runs quietly",
  },
  {
    record: "a record in place of the segments",
    page: "productCatalogue",
    path: "/api/product-service/productRating/*/getRoughSegment",
    method: "GET",
    data: { segment: "Drills" },
    shows: "Hot",
  },
])
  test(`${record} leaves the page as it is`, async ({ app }) => {
    await scriptReply(app, { method, path, body: { data }, times: 2 });
    await app.goto(`/app/?link=consumer://${page}`);
    if (tab) await app.getByRole("tab", { name: tab, exact: true }).click();
    await expect(app.getByText(shows, { exact: true }).filter({ visible: true })).toBeVisible();
  });
