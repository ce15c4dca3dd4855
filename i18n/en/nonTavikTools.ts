export const nonTavikTools = {
  add_nonTavik_tools: "Add Non-Tavik tools",
  fill_in: "Fill in following information.",
  brand: "Brand",
  product_name: "Product name",
  product_num: "Baretool number",
  note: "Note",
  add_image: "Add a picture",
  image_failed: "The picture could not be uploaded. Please try again.",
  add_failed: "Your tool could not be added. Please try again.",
};
