// Needed to load code on demand. Without it the first `import()` fails, and the app with it.
import "expo/src/async-require";

// `npm run dev` serves modules one by one, and refreshes them after an edit. The client for that must run before
// anything is rendered; a finished build leaves it out.
if (__DEV__) require("expo/src/async-require/setup");
