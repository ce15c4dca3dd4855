export const firstProfile = {
  failed: "Server error, please try again later",
  refused: {
    IND001: "openId already exists",
    IND004: "Phone number is empty or exists",
    IND005: "Email has been exists",
  },
  /** Names the colleague who has registered the company's tax number already. */
  holder: "%{advice} %{name} at %{phone}",
};
