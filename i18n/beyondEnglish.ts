/** What some tables hold beyond the English one, in English for those who write them. Members never see this. */
export const beyondEnglish = {
  // Countries that the server may name. Where a table lacks them, its own name shows.
  country: { HU: "Hungary", RU: "Russia", IDN: "Indonesia" },
  withdraw: {
    types: {
      DELETE_CONSUMER_UPLOAD_INVOICE_BY_ADMIN: "Invalid invoice",
      INVALID_CONSUMER_REGISTER_PRODUCT_TO_CONSUMER_BY_ADMIN: "Incorrect registration",
    },
  },
};
