export const firstProfile = {
  failed: "Server error, please try again later",
  refused: {
    IND001: "openId already exists",
    IND004: "Phone number is empty or exists",
    IND005: "Email has been exists",
  },
  /** Who holds the company's number already. */
  holder: "%{advice} %{name} at %{phone}",
};
