import { failureName } from "#/common/store/savedRecord";
import { keyValue } from "#/platform/keyValue";

const key = "tcAndPpInLoginPage";

export type Consent = "unknown" | "missing" | "given";
let held: Consent = "unknown";

/** Whether the owner of the phone has agreed to the terms that China's app asks for at its first start. */
export const firstConsent = {
  held: () => held,
  /** Called before the login page shows, which saves it a second render. */
  async read(): Promise<Consent> {
    if (held === "unknown") {
      const stored = await keyValue.get(key).catch(() => null);
      held = stored === "isAgree" ? "given" : "missing";
    }
    return held;
  },
  give() {
    held = "given";
    keyValue.set(key, "isAgree").catch((failure: unknown) => {
      console.warn("The consent could not be stored.", failureName(failure));
    });
  },
};
