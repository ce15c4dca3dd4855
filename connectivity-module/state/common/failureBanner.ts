import type { ModuleTextKey } from "../../host/texts";
import { commonActions } from "./common";
import type { Environment } from "../environment";

export const failureBanner = ({ tc }: Environment["I18n"], text: ModuleTextKey) =>
  commonActions.displayMessageBanner({ message: tc(text), type: "error", timeout: 3000 });
