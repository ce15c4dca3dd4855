import { type AppRoute, screen } from "../../foundation/navigation/screens";

export const mytoolsRoutes: AppRoute[] = [
  { name: "myTools", component: screen(() => import("./myTools"), "MyTools") },
  { name: "certification", component: screen(() => import("./certification"), "Certification") },
  { name: "productDetail", component: screen(() => import("./productDetail"), "ProductDetail") },
  { name: "featureView", component: screen(() => import("./featureView"), "FeatureView") },
  { name: "antiFake", component: screen(() => import("./antiFake"), "AntiFake") },
  { name: "repair", component: screen(() => import("./repair"), "Repair") },
  {
    name: "ERepairChooseTools",
    component: screen(() => import("./eRepairChooseTools"), "ERepairChooseTools"),
  },
  {
    name: "NewERepairWrapper",
    component: screen(() => import("./newERepairWrapper"), "NewERepairWrapper"),
  },
  { name: "pdfWebview", component: screen(() => import("./pdfWebview"), "PdfWebview") },
];
