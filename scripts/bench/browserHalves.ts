import Module from "node:module";

// Node knows nothing of platforms. It takes the browser's half of each facility, as the unit tests do.
const { _extensions: extensions } = Module as unknown as { _extensions: Record<string, unknown> };
extensions[".web.ts"] = extensions[".ts"];
