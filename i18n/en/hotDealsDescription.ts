export const hotDealsDescription = {
  CONSUMER_COMMENTARY:
    "You would receive below rewards by rating any Tavik product on Tradeloom during the valid campaign period.",
  CONSUMER_COMMENTARY_WORDS:
    "You would receive below rewards by reviewing any Tavik product with more than %{word} words on Tradeloom during the valid campaign period.",
  CONSUMER_COMMENTARY_WITH_PICTURE:
    "You would receive below rewards by reviewing any Tavik product with pictures on Tradeloom during the valid campaign period.",
  CONSUMER_REGISTER_PRODUCT:
    "You would receive below rewards by registering any Tavik product on Tradeloom during the valid campaign period.",
  CONSUMER_UPLOAD_INVOICE:
    "You would receive below rewards by uploading invoice for any Tavik product on Tradeloom during the valid campaign period.",
  SELLER_REGISTER_PRODUCT_FOR_CONSUMER:
    "You would receive below rewards if your seller register any Tavik product for you on Tradeloom during the valid campaign period.",
  SELLER_UPLOAD_INVOICE_FOR_CONSUMER:
    "You would receive below rewards if your seller upload invoice for any Tavik product on Tradeloom during the valid campaign period.",
  SUB_DEALER_SCAN:
    "You would receive below rewards if your dealer scan any Tavik product on Tradeloom during the valid campaign period.",
  CONSUMER_SELLER_REGISTER_PRODUCT:
    "You would receive below rewards by registering any Tavik product on Tradeloom during the valid campaign period.",
  CONSUMER_SELLER_UPLOAD_INVOICE:
    "You would receive below rewards by uploading invoice for any Tavik product on Tradeloom during the valid campaign period.",
};
