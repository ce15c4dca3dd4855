import { type AppRoute, screen } from "../../foundation/navigation/screens";

export const catalogueRoutes: AppRoute[] = [
  { name: "successful", component: screen(() => import("./successful"), "Successful") },
  { name: "reviewCenter", component: screen(() => import("./reviewCenter"), "ReviewCenter") },
  { name: "submitReview", component: screen(() => import("./submitReview"), "SubmitReview") },
  {
    name: "batchSubmitReview",
    component: screen(() => import("./batchSubmitReview"), "BatchSubmitReview"),
  },
  {
    name: "productReview",
    component: screen(() => import("./products/productReview"), "ProductReview"),
  },
  {
    name: "productCatalogue",
    component: screen(() => import("./products/productCatalogue"), "ProductCatalogue"),
  },
  { name: "myReview", component: screen(() => import("./myReview"), "MyReview") },
  { name: "video", component: screen(() => import("./products/video"), "Video") },
  { name: "toolsForYou", component: screen(() => import("./toolsForYou"), "ToolsForYou") },
];
