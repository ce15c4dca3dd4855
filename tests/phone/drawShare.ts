import { inspect } from "node:util";

import type { appRoutes } from "#/app/routes";
import type { navigationRef } from "#/foundation/navigation/rootNavigation";
import type { appActions } from "#/foundation/store/actions";
import type { mainStore } from "#/foundation/store/mainStore";

import type { Outcome, Share } from "./drawPages";
import { paramsOfRoutes, signIn } from "./member";
import { Phone } from "./phone";

/** The maximum number of modules that may run before anything is visible: each of them delays the start. */
const mostUntilFirstPage = 900;

/** Renders a share of the app's pages on a phone of its own. */
export async function drawShare({ build, backend, rest, threads }: Share): Promise<Outcome> {
  const faults: string[] = [];
  // A phone does not report these, and whatever should have followed never happens.
  process.on("unhandledRejection", (error) =>
    faults.push(`A promise fails, and nobody handles it: ${inspect(error)}`),
  );
  const phone = new Phone(build, backend);
  faults.push(...phone.newErrors());
  for (const call of build.callsOfTheStart)
    if (!phone.called.has(call)) faults.push(`The start does not call ${call}.`);
  phone.engine.globals["ErrorUtils"].reportFatalError(new Error("A trial"));
  if (!phone.log.includes("[App] A fatal error will be reported"))
    faults.push("Nobody reports an error that ends the app before its first page.");
  phone.newErrors();

  phone.open();
  await phone.settled();
  faults.push(...phone.newErrors());
  if (phone.drawn.contents.length === 0)
    return { pages: [], faults: [...faults, "The app starts and draws nothing."] };
  if (phone.ranUntilFirstPage > mostUntilFirstPage)
    faults.push(
      `${phone.ranUntilFirstPage} modules run before the first page, and ${mostUntilFirstPage} may.`,
    );
  const navigation = phone.exported<typeof navigationRef>("navigationRef");
  const page = () => navigation.getCurrentRoute()?.name;
  if (page() !== "loginPage") faults.push(`A first start ends on ${page()}.`);

  const store = phone.exported<typeof mainStore>("mainStore");
  signIn(store, phone.exported<typeof appActions>("appActions"));
  phone.open();
  await phone.settled();
  faults.push(...phone.newErrors());
  if (page() !== "Home") faults.push(`A member's start ends on ${page()}.`);
  if (!phone.ran.some(({ exports }) => exports && Object.hasOwn(exports, "connectivityStore")))
    faults.push("What the tools' pages need runs only when a press opens them.");

  const params = phone.engine.own(paramsOfRoutes(backend)) as Record<string, object>;
  const [, ...routes] = phone.exported<typeof appRoutes>("appRoutes");
  const pages = routes.map(({ name }) => name).filter((_, place) => place % threads === rest);
  for (const name of pages) {
    // The previous page may have crashed the whole app.
    if (!navigation.isReady()) {
      phone.open();
      await phone.settled();
    }
    navigation.resetRoot({ index: 0, routes: [{ name, params: params[name] }] });
    await phone.settled();
    const { contents, bareTexts } = phone.drawn;
    if (contents.length === 0) faults.push(`${name} draws nothing.`);
    const unreadable = contents.find((text) => /\bNaN\b|Invalid Date|\bundefined\b/.test(text));
    if (unreadable) faults.push(`${name} shows "${unreadable}".`);
    faults.push(...bareTexts.map((text) => `${name} has a text outside of a Text: "${text}"`));
    faults.push(...phone.newErrors().map((error) => `${name}: ${error}`));
  }

  phone.loadAll();
  phone.askForNamed();
  for (const name of phone.missing)
    faults.push(
      `The app asks for a native module or view "${name}", and no build has one of that name.`,
    );
  return { pages, faults };
}
