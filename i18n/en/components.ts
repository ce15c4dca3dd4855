export const components = {
  show_detail: "Click for product details",
  confirm: "Confirm",
  manual_register: "Register tool manually",
  ok: "OK",
  sn: "Serial Number:",
};
