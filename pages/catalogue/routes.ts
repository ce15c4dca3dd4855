import { type AppRoute, screen } from "../../foundation/navigation/screens";

export const catalogueRoutes: AppRoute[] = [
  { name: "successful", component: screen(() => import("./successful"), "Successful") },
  { name: "reviewCenter", component: screen(() => import("./reviewCenter"), "ReviewCenter") },
  { name: "submitReview", component: screen(() => import("./submitReview"), "SubmitReview") },
  {
    name: "batchSubmitReview",
    component: screen(() => import("./batchSubmitReview"), "BatchSubmitReview"),
  },
  { name: "productReview", component: screen(() => import("./productReview"), "ProductReview") },
  {
    name: "productCatalogue",
    component: screen(() => import("./productCatalogue"), "ProductCatalogue"),
  },
  { name: "myReview", component: screen(() => import("./myReview"), "MyReview") },
  { name: "video", component: screen(() => import("./video"), "Video") },
  { name: "toolsForYou", component: screen(() => import("./toolsForYou"), "ToolsForYou") },
];
