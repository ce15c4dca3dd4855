import { appSettings } from "#/foundation/settings/appSettings";
import { traitsOf } from "#/foundation/settings/countries";
import { I18n } from "#/foundation/text/I18n";

/** Where the scripts of a country's repair form lie. */
export function formAddress(country: string | undefined): string {
  const { eRepairFormEndpoint, eRepairFormEndpointIN } = appSettings.currentEnv;
  return traitsOf(country).hasOwnRepairForm
    ? `${eRepairFormEndpoint}/zh-CN`
    : `${eRepairFormEndpointIN}/en-IN`;
}

interface FormParts {
  address: string;
  /** Identifies the tools to repair. */
  reference: string;
  email: string;
  hotline: string;
}

/** Turns the shipped page into the form: adds texts in case it fails, the reference, and the form's own scripts. */
export function formScript(parts: FormParts): string {
  const texts = {
    failure: I18n.t("myTools.eRepairErrorNew"),
    emailLabel: I18n.t("myTools.emailId"),
    hotlineLabel: I18n.t("myTools.ccc"),
  };
  // All values go in as JSON and as texts of elements, so that none can act as code or HTML.
  return `
const form = ${JSON.stringify({ ...parts, ...texts })};
const make = (tag, properties) => Object.assign(document.createElement(tag), properties);
const contact = (label, scheme, address) =>
  ["<" + label, make("a", { href: scheme + address, textContent: address }), ">"];
document.querySelector(".b-alert").append(
  form.failure, make("br"),
  ...contact(form.emailLabel, "mailto:", form.email), make("br"),
  ...contact(form.hotlineLabel, "tel:", form.hotline),
);
document.querySelector("rof-application").setAttribute("prefill", form.reference);
document.body.append(
  make("script", { src: form.address + "/index.js", type: "module" }),
  make("script", { src: form.address + "/legacy.js", noModule: true }),
);`;
}

type FormMessage =
  | { type: "TrloCallback"; requestId: number | string }
  | { type: "BackToStartPage" | "CreateAnotherOrder" };

/** What the form tells the app; undefined for all that the app has no use for. */
export function readFormMessage(text: string): FormMessage | undefined {
  let message: unknown;
  try {
    message = JSON.parse(text);
  } catch {
    return undefined;
  }
  const { type, requestId } = (message ?? {}) as Record<string, unknown>;
  if (type === "BackToStartPage" || type === "CreateAnotherOrder") return { type };
  const isId = typeof requestId === "number" || (typeof requestId === "string" && requestId);
  return type === "TrloCallback" && isId ? { type, requestId } : undefined;
}
