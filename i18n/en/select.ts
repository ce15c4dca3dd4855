export const select = {
  save: "Save",
  please_select: "Please Select",
  please_input: "Please Input",
};
