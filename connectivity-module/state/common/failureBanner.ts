import type { ModuleTextKey } from "../../host/texts";
import type { Environment } from "../environment";
import { commonActions } from "./common";

export const failureBanner = ({ tc }: Environment["I18n"], text: ModuleTextKey) =>
  commonActions.displayMessageBanner({ message: tc(text), type: "error", timeout: 3000 });
