import { readFileSync } from "node:fs";

import { Engine } from "./engine";
import { EventEmitter, Network, SharedObject } from "./expoNatives";
import { nativeModules, silent } from "./nativeModules";
import { drawnIn, type NativeView, nativeViews } from "./nativeViews";

/** A platform's release build. */
export interface Build {
  name: string;
  /** The file with the app's whole bundle. */
  script: string;
  /** The names of all native modules and views in the build. */
  nativeNames: ReadonlySet<string>;
  /** Constants of native modules without which the app can't start. */
  constants: Readonly<Record<string, object>>;
  /** Calls that must be made as soon as the script has run, because the phone also runs it without showing the app. */
  callsOfTheStart: readonly string[];
  /** Native modules that packages look up although only the other phone has them. */
  dispensable: readonly string[];
}

/** Native modules that packages look up on every phone, and do without in a release build. */
const dispensable = [
  "AsyncLocalStorage",
  "AsyncSQLiteDBStorage",
  "EXDevLauncher",
  "ExpoGo",
  "ExpoUpdates",
  "FrameRateLogger",
  "NativeModulesProxy",
  "PlatformLocalStorage",
  "RNC_AsyncSQLiteDBStorage",
  "SegmentFetcher",
];

/** A module of the bundle. */
interface Module {
  exports?: Record<string, unknown>;
}
type Define = (run: (...surroundings: unknown[]) => void, id: number, needed: number[]) => void;
type Work = (...values: unknown[]) => unknown;

/** A phone shows nothing in place of a view that it does not have. */
function hasView({ nativeNames }: Build, name: string) {
  // React Native's own views are always there, and Expo's belong to the module in their name.
  const owner = /^ViewManagerAdapter_([^_]+)/.exec(name)?.[1] ?? name;
  return name.startsWith("RCT") || nativeNames.has(owner) || nativeNames.has(`${owner}Manager`);
}

const errorLevel = 3;
/** React Native warns about the way in which packages look up a view. */
const harmless = /getViewManagerConfig/;

/** A phone that runs a release build. */
export class Phone {
  readonly network: Network;
  readonly engine = new Engine();
  /** The modules that have run so far, and their number when something became visible. */
  readonly ran: Module[] = [];
  ranUntilFirstPage = 0;
  /** The native calls of the app, such as "ExpoSplashScreen.hide". */
  readonly called = new Set<string>();
  /** Missing native modules and views that the app can't do without. */
  readonly missing = new Set<string>();
  /** What the app logged. */
  readonly log: string[] = [];

  #shown: readonly NativeView[] = [];
  /** How often a timer of the app has run. Everything that the app does later starts with a timer or a reply. */
  #timesBusy = 0;
  #root = 1;
  readonly #script: string;
  #ids: number[] = [];
  #errors: string[] = [];

  constructor(build: Build, backend: string) {
    this.network = new Network(backend);
    this.#script = build.script;
    const modules = this.#nativeModules(build);
    const make = (name: string) => {
      if (!hasView(build, name)) this.missing.add(name);
    };
    const views = nativeViews(this.engine, make, (shown) => {
      this.#shown = shown;
      if (!this.ranUntilFirstPage && this.drawn.contents.length > 0)
        this.ranUntilFirstPage = this.ran.length;
    });
    Object.assign(this.engine.globals, this.#timers(), {
      nativeFabricUIManager: silent(views),
      nativeLoggingHook: (text: string, level: number) => {
        this.log.push(text);
        if (level === errorLevel) this.#errors.push(text);
      },
      nativeModuleProxy: modules,
      nativePerformanceNow: () => performance.now(),
      RN$Bridgeless: true,
      RN$registerCallableModule() {},
      expo: {
        EventEmitter,
        NativeModule: EventEmitter,
        SharedObject,
        SharedRef: SharedObject,
        modules,
        getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      },
    });
    this.#watchModules();
    this.engine.run(build.script);
  }

  /** Opens the app like a press on its icon: for the first time, or again after it was closed with the back key. */
  open(): void {
    const { globals } = this.engine;
    if (this.#root > 1) globals["RN$stopSurface"](this.#root);
    // Phones number the roots 11, 21 and so on, which React leaves free.
    this.#root += 10;
    const start = this.engine.own({ rootTag: this.#root, initialProps: {} });
    globals["RN$AppRegistry"].runApplication("main", start, 0);
  }

  get drawn() {
    return drawnIn(this.#shown);
  }

  /** Waits until no call is pending and the app has done nothing for a moment. */
  async settled(): Promise<void> {
    const latest = performance.now() + 60_000;
    let before;
    do {
      if (performance.now() > latest) throw new Error("The app does not come to rest.");
      before = this.network.traffic + this.#timesBusy;
      await new Promise((resolve) => setTimeout(resolve, 50));
    } while (this.network.waiting > 0 || this.network.traffic + this.#timesBusy > before);
  }

  /** The errors that were logged since the last call, including uncaught ones. */
  newErrors(): string[] {
    return this.#errors.splice(0).filter((text) => !harmless.test(text));
  }

  /** An export of a module that has run. Release builds shorten only the names inside of modules. */
  exported<T>(name: string): T {
    const module = this.ran.find(({ exports }) => exports && Object.hasOwn(exports, name));
    if (!module?.exports) throw new Error(`No module that ran exports "${name}".`);
    return module.exports[name] as T;
  }

  /** Also runs the modules that the app loads only after certain presses or in certain countries. */
  loadAll(): void {
    for (const id of this.#ids) this.engine.globals["__r"](id);
  }

  /** Looks up the native modules that the app otherwise looks up only when it calls them. */
  askForNamed(): void {
    const named =
      /\b(?:NativeModules(?:\.|\[")|TurboModuleRegistry\.get(?:Enforcing)?\("|require(?:Optional)?NativeModule\)?\(")(\w+)/g;
    for (const [, name] of readFileSync(this.#script, "utf8").matchAll(named))
      Reflect.get(this.engine.globals["nativeModuleProxy"] as object, name!);
  }

  #nativeModules({ nativeNames, constants, dispensable: others }: Build): object {
    const answers = nativeModules(this.network, this.engine);
    const asked = new Map<string, object | null>();
    const find = (name: string) => {
      if (nativeNames.has(name)) {
        // React Native's modules return their constants from a call, Expo's have them as properties.
        const known = constants[name] ?? {};
        return silent({ ...known, getConstants: () => known, ...answers[name] }, (call) =>
          this.called.add(`${name}.${call}`),
        );
      }
      if (!dispensable.includes(name) && !others.includes(name)) this.missing.add(name);
      return null;
    };
    return new Proxy(answers, {
      get(_, name) {
        if (typeof name !== "string") return undefined;
        if (!asked.has(name)) asked.set(name, find(name));
        return asked.get(name);
      },
    });
  }

  /** On a phone an error in the app's code does not end the thread: React Native's handler gets it. */
  #run = (work: Work, ...values: unknown[]) => {
    this.#timesBusy++;
    try {
      work(...values);
    } catch (error) {
      this.engine.globals["ErrorUtils"].reportFatalError(error);
    }
  };

  #timers() {
    const after = (work: Work, ms?: number, ...values: unknown[]) =>
      Number(setTimeout(this.#run, ms, work, ...values));
    const end = (timer?: number) => clearTimeout(timer);
    return {
      setTimeout: after,
      clearTimeout: end,
      setInterval: (work: Work, ms?: number, ...values: unknown[]) =>
        Number(setInterval(this.#run, ms, work, ...values)),
      clearInterval: end,
      requestAnimationFrame: (work: Work) => after(() => work(performance.now()), 16),
      cancelAnimationFrame: end,
    };
  }

  /** Records every module of the bundle that runs. */
  #watchModules() {
    let define: Define;
    Object.defineProperty(this.engine.globals, "__d", {
      get: () => define,
      set: (real: Define) => {
        define = (run, id, needed) => {
          this.#ids.push(id);
          real(
            (...surroundings) => {
              this.ran.push(surroundings[4] as Module);
              run(...surroundings);
            },
            id,
            needed,
          );
        };
      },
    });
  }
}
