import { readFileSync } from "node:fs";

import { Engine } from "./engine";
import { EventEmitter, Network, SharedObject } from "./expoNatives";
import { nativeModules, silent } from "./nativeModules";
import { drawnIn, type NativeView, nativeViews } from "./nativeViews";

/** A platform's release build. */
export interface Build {
  name: string;
  /** The file with the app's whole script. */
  script: string;
  /** The names of all native modules and views that are built in. */
  nativeNames: ReadonlySet<string>;
  /** What native modules know from the start, where the app can't go on without it. */
  constants: Readonly<Record<string, object>>;
  /** Native modules that packages ask for though only the other phone has them. */
  dispensable: readonly string[];
}

/** Those that packages ask for on every phone, and do without in a release. */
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

/** A module of the script. */
interface Module {
  exports?: Record<string, unknown>;
}
type Define = (run: (...surroundings: unknown[]) => void, id: number, needed: number[]) => void;
type Work = (...values: unknown[]) => unknown;

/** A phone leaves the place of a view empty that it does not have. */
function hasView({ nativeNames }: Build, name: string) {
  // React Native's own come with it, and Expo's belong to the module after which they are named.
  const owner = /^ViewManagerAdapter_([^_]+)/.exec(name)?.[1] ?? name;
  return name.startsWith("RCT") || nativeNames.has(owner) || nativeNames.has(`${owner}Manager`);
}

const errorLevel = 3;
/** React Native's own complaint about the way in which packages look for a view. */
const harmless = /getViewManagerConfig/;

/** A phone that runs a release build. */
export class Phone {
  readonly network: Network;
  readonly engine = new Engine();
  /** The modules of the script that ran so far, and how many they were when there was something to see. */
  readonly ran: Module[] = [];
  ranUntilFirstPage = 0;
  /** The native calls that the app made, such as "ExpoSplashScreen.hide". */
  readonly called = new Set<string>();
  /** Native modules and views that the app asked for in vain, and can't do without. */
  readonly missing = new Set<string>();
  /** What the app logged. */
  readonly log: string[] = [];

  #shown: readonly NativeView[] = [];
  /** How often a timer of the app's ran. Everything that it does later begins with one, or with a reply. */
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

  /** Shows the app as a press on its icon does: for the first time, or again after it was closed with the back key. */
  open(): void {
    const { globals } = this.engine;
    if (this.#root > 1) globals["RN$stopSurface"](this.#root);
    // Phones number them 11, 21 and so on, which React leaves free.
    this.#root += 10;
    const start = this.engine.own({ rootTag: this.#root, initialProps: {} });
    globals["RN$AppRegistry"].runApplication("main", start, 0);
  }

  get drawn() {
    return drawnIn(this.#shown);
  }

  /** Waits until no call is under way and the app has done nothing for a moment. */
  async settled(): Promise<void> {
    const latest = performance.now() + 60_000;
    let before;
    do {
      if (performance.now() > latest) throw new Error("The app does not come to rest.");
      before = this.network.traffic + this.#timesBusy;
      await new Promise((resolve) => setTimeout(resolve, 50));
    } while (this.network.waiting > 0 || this.network.traffic + this.#timesBusy > before);
  }

  /** The errors that the app logged since the last look. Those that nobody caught are among them. */
  newErrors(): string[] {
    return this.#errors.splice(0).filter((text) => !harmless.test(text));
  }

  /** What a module that ran exports. Release builds shorten names inside of modules only. */
  exported<T>(name: string): T {
    const module = this.ran.find(({ exports }) => exports && Object.hasOwn(exports, name));
    if (!module?.exports) throw new Error(`No module that ran exports "${name}".`);
    return module.exports[name] as T;
  }

  /** Also runs what the app loads only after a certain press or in a certain country. */
  loadAll(): void {
    for (const id of this.#ids) this.engine.globals["__r"](id);
  }

  /** Asks for the native modules that the app looks up only when it calls them. */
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
        // React Native's modules are asked for them, Expo's have them as properties.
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

  /** An error in the app's own code ends no timer's thread on a phone: React Native's handler gets it. */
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

  /** Hears of every module of the script that runs. */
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
