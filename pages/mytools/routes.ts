import { type AppRoute, screen } from "#/foundation/navigation/screens";

export const mytoolsRoutes = [
  { name: "myTools", component: screen(() => import("./list/myTools"), "MyTools") },
  {
    name: "certification",
    component: screen(() => import("./list/certification"), "Certification"),
  },
  {
    name: "productDetail",
    component: screen(() => import("./detail/productDetail"), "ProductDetail"),
  },
  { name: "featureView", component: screen(() => import("./detail/featureView"), "FeatureView") },
  { name: "antiFake", component: screen(() => import("./documents/antiFake"), "AntiFake") },
  { name: "repair", component: screen(() => import("./documents/repair"), "Repair") },
  {
    name: "ERepairChooseTools",
    component: screen(() => import("./ERepair/eRepairChooseTools"), "ERepairChooseTools"),
  },
  {
    name: "NewERepairWrapper",
    component: screen(() => import("./ERepair/newERepairWrapper"), "NewERepairWrapper"),
  },
  { name: "pdfWebview", component: screen(() => import("./documents/pdfWebview"), "PdfWebview") },
] satisfies AppRoute[];
