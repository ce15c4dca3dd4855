// Loads the parts of the app that come later. Without it the first of them fails, and the app with it.
import "expo/src/async-require";

// `npm run dev` hands out pages one by one and refreshes them after an edit. Its browser half has to
// be there before anything draws; a finished build leaves it out.
if (__DEV__) require("expo/src/async-require/setup");
