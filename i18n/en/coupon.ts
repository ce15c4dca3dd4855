export const coupon = {
  types: ["Valid", "Used", "Expired", "Voucher"] as const,
  index: {
    title: "My coupon",
  },
  valid: "Validity: %{start} ~ %{end}",
  redeemTime: "Redeemed on: %{time}",
  expiredTime: "Expired on: %{time}",
  coupon_id: "Coupon ID: %{couponID}",
  copied: "Copied",
  off: "off",
  qrcode_valid: "The QR code will refresh every 30 minutes.",
  qrcode_refresh_hint: "A new QR code will be automatically generated after expiration.",
  redeem: {
    title: "Redeem Coupon",
    permanent: "Validity: permanent",
    invalid: "Not in validity period yet",
    find_sellers: "Find eligible sellers",
    success: "Redeemed successfully",
    thanks: "Thank you for redeeming the coupon!",
    register: "Register tool",
    redeem: "Redeem more",
  },
  available: {
    title: "Eligible sellers",
    placeholder: "Find a store",
  },
};
