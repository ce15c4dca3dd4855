import { binding } from "./binding";
import { ciam } from "./ciam";
import { common } from "./common";
import { components } from "./components";
import { country } from "./country";
import { errorCode } from "./errorCode";
import { globalWarning } from "./globalWarning";
import { login } from "./login";
import { newTCAndPP } from "./newTCAndPP";
import { permission } from "./permission";
import { register } from "./register";
import { select } from "./select";
import { socialLoginComponents } from "./socialLoginComponents";
import { userRegistration } from "./userRegistration";
import { wechat } from "./wechat";
import { wxLoginComponents } from "./wxLoginComponents";

/** The reference table: it holds every key that a screen names, and stands in for what another language lacks. */
export const en = {
  globalWarning,
  register,
  select,
  common,
  login,
  userRegistration,
  country,
  errorCode,
  components,
  ciam,
  wechat,
  wxLoginComponents,
  socialLoginComponents,
  newTCAndPP,
  permission,
  binding,
};
