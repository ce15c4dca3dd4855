export const ciam = {
  login: "Login",
  change_password: "Change password",
  bind_email: "Verify and active email",
  change_phone: "Change telephone",
  change_email: "Change email",
  data_synchronization: "Data synchronization",
};
