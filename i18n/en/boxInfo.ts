export const boxInfo = {
  box_title: "Product Details",
  show_details: "Product Details",
  hide_details: "Hide Details",
  can_identify: "This QR Code is verified by Tavik System",
  product_info_title: "Technical Data",
  supply_title: "What's included in this package",
  made_in: "Packaging Location",
  serial_number: "Serial Number",
  feature_list: "Features",
  more_function: "More Functions",
};
