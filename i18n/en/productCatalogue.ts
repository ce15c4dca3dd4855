export const productCatalogue = {
  title: "Product Catalog",
  hot: "Hot",
  point_catalogue: "POINT CATALOGUE",
  click_here: "Click here >>",
};
