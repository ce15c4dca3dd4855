import Module from "node:module";

// Node knows no platforms, so make it load the browser's half of each facility, as the unit tests do.
const { _extensions: extensions } = Module as unknown as { _extensions: Record<string, unknown> };
extensions[".web.ts"] = extensions[".ts"];
