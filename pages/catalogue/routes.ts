import { type AppRoute, screen } from "#/foundation/navigation/screens";

export const catalogueRoutes = [
  { name: "successful", component: screen(() => import("./reviews/successful"), "Successful") },
  {
    name: "reviewCenter",
    component: screen(() => import("./reviews/reviewCenter"), "ReviewCenter"),
  },
  {
    name: "submitReview",
    component: screen(() => import("./reviews/submitReview"), "SubmitReview"),
  },
  {
    name: "batchSubmitReview",
    component: screen(() => import("./reviews/batchSubmitReview"), "BatchSubmitReview"),
  },
  {
    name: "productReview",
    component: screen(() => import("./products/productReview"), "ProductReview"),
  },
  {
    name: "productCatalogue",
    component: screen(() => import("./products/productCatalogue"), "ProductCatalogue"),
  },
  { name: "myReview", component: screen(() => import("./reviews/myReview"), "MyReview") },
  { name: "video", component: screen(() => import("./products/video"), "Video") },
  {
    name: "toolsForYou",
    component: screen(() => import("./toolsForYou/toolsForYou"), "ToolsForYou"),
  },
] satisfies AppRoute[];
