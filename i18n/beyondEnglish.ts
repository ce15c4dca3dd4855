/** Texts that only other languages have. This English is for translators; members never see it. */
export const beyondEnglish = {
  // The server may name these countries. In a language without a text its own name shows.
  country: { HU: "Hungary", RU: "Russia", IDN: "Indonesia" },
  withdraw: {
    types: {
      DELETE_CONSUMER_UPLOAD_INVOICE_BY_ADMIN: "Invalid invoice",
      INVALID_CONSUMER_REGISTER_PRODUCT_TO_CONSUMER_BY_ADMIN: "Incorrect registration",
    },
  },
};
