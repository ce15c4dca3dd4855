import { binding } from "./binding";
import { common } from "./common";
import { country } from "./country";
import { environment } from "./environment";
import { errorCode } from "./errorCode";
import { footer } from "./footer";
import { fullService } from "./fullService";
import { globalWarning } from "./globalWarning";
import { home } from "./home";
import { login } from "./login";
import { newTCAndPP } from "./newTCAndPP";
import { notServed } from "./notServed";
import { permission } from "./permission";
import { profile } from "./profile";
import { register } from "./register";
import { registration } from "./registration";
import { select } from "./select";
import { socialLoginComponents } from "./socialLoginComponents";
import { wechat } from "./wechat";
import { wxLoginComponents } from "./wxLoginComponents";

/** The sections that the code of the first load uses. */
export const firstTexts = {
  binding,
  common,
  country,
  environment,
  errorCode,
  footer,
  fullService,
  globalWarning,
  home,
  login,
  newTCAndPP,
  notServed,
  permission,
  profile,
  register,
  registration,
  select,
  socialLoginComponents,
  wechat,
  wxLoginComponents,
};
