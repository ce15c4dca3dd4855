export const hotDeals = {
  title: "Hot Deals",
  search_placeholder: "Search Segment/Product Name",
  earn_more: "Earn more REWARDS",
  all_product: "Participate campaign to earn more rewards.",
  more_details: "More Details",
  show_more: "Show more",
  show_less: "Show less",
  sku: "SKU: %{num}",
  valid_period: "Valid Period: %{start} ~ %{end}",
  valid_from: "Valid from: %{start} to %{end}",
  points: "%{points} Points",
  point: "%{points} Point",
  cash: "%{cash} %{unit}",
  random_cash: "Random cash",
  month_warranty_extension: "%{month} Month(s) Warranty Extension",
  CONSUMER_COMMENTARY: "by rating below products.",
  CONSUMER_COMMENTARY_WORDS: "by reviewing below products with %{msg} words.",
  CONSUMER_COMMENTARY_WITH_PICTURE: "by reviewing below products with picture.",
  CONSUMER_REGISTER_PRODUCT: "by registering below products.",
  CONSUMER_UPLOAD_INVOICE: "by uploading invoice.",
  SELLER_REGISTER_PRODUCT_FOR_CONSUMER: "if your seller register below products for you.",
  SELLER_UPLOAD_INVOICE_FOR_CONSUMER: "if your seller upload invoice for you.",
  SUB_DEALER_SCAN: "if your dealer scan below products.",
  CONSUMER_SELLER_REGISTER_PRODUCT:
    "You would receive below rewards by registering any Tavik product on Tradeloom during the valid campaign period.",
  CONSUMER_SELLER_UPLOAD_INVOICE:
    "You would receive below rewards by uploading invoice for any Tavik product on Tradeloom during the valid campaign period.",
  CONSUMER_UPLOAD_INVOICE_AMBRIL: "by uploading invoice for Tavik Ambril products on Tradeloom.",
  SELLER_UPLOAD_INVOICE_AMBRIL:
    "if your seller upload invoice for Tavik Ambril products on Tradeloom.",
  ALL_CONSUMER_REGISTER_PRODUCT_POINT:
    "Register any Tavik product on Tradeloom and earn %{point} points.",
  ALL_CONSUMER_REGISTER_PRODUCT_WAR:
    "Register any Tavik product on Tradeloom and get %{month} month(s) extended warranty.",
  ALL_CONSUMER_REGISTER_PRODUCT_BOTH:
    "Register any Tavik product on Tradeloom and earn %{point} points and %{month} month(s) extended warranty.",
  ALL_CONSUMER_REGISTER_PRODUCT_CASH:
    "Register any Tavik product on Tradeloom and earn %{cash} %{unit}.",
  ALL_CONSUMER_REGISTER_PRODUCT_RANDOM:
    "Register any Tavik product on Tradeloom and earn up to %{random} %{unit}.",
  ALL_CONSUMER_UPLOAD_INVOICE_POINT:
    "Upload your invoice for any Tavik product on Tradeloom and earn %{point} points.",
  ALL_CONSUMER_UPLOAD_INVOICE_WAR:
    "Upload your invoice for any Tavik product on Tradeloom and get %{month} month(s) extended warranty.",
  ALL_CONSUMER_UPLOAD_INVOICE_BOTH:
    "Upload your invoice for any Tavik product on Tradeloom and earn %{point} points and %{month} month(s) extended warranty.",
  ALL_CONSUMER_UPLOAD_INVOICE_CASH:
    "Upload your invoice for any Tavik product on Tradeloom and earn %{cash} %{unit}.",
  ALL_CONSUMER_UPLOAD_INVOICE_CASH_POINT:
    "Upload your invoice for any Tavik product on Tradeloom and earn %{cash} %{unit} and %{point} points.",
  ALL_CONSUMER_UPLOAD_INVOICE_CASH_WAR:
    "Upload your invoice for any Tavik product on Tradeloom and earn %{cash} %{unit} and %{month} month(s) extended warranty.",
  ALL_SELLER_REGISTER_PRODUCT_FOR_CONSUMER_POINT:
    "Let your seller register any Tavik product for you on Tradeloom and earn %{point} points.",
  ALL_SELLER_REGISTER_PRODUCT_FOR_CONSUMER_WAR:
    "Let your seller register any Tavik product for you on Tradeloom and get %{month} month(s) extended warranty.",
  ALL_SELLER_UPLOAD_INVOICE_FOR_CONSUMER:
    "Let your seller upload the invoice for any Tavik product on Tradeloom and earn %{point} points and %{month} month(s) extended warranty.",
  ALL_SELLER_UPLOAD_INVOICE_FOR_CONSUMER_POINT:
    "Let your seller upload the invoice for any Tavik product on Tradeloom and earn %{point} points.",
  ALL_SELLER_UPLOAD_INVOICE_FOR_CONSUMER_WAR:
    "Let your seller upload the invoice for any Tavik product on Tradeloom and get %{month} month(s) extended warranty.",
  ALL_CONSUMER_COMMENTARY: "Rate any Tavik product on Tradeloom and earn %{point} points.",
  ALL_CONSUMER_COMMENTARY_WORDS:
    "Review any Tavik product on Tradeloom with more than %{word} words and earn %{point} points.",
  ALL_CONSUMER_COMMENTARY_WITH_PICTURE:
    "Review any Tavik product on Tradeloom with pictures and earn %{point} points.",
};
