// When Android has ended the app in the background, it creates the activity anew from the intent that first started it.
// That link or message would open again. A link that brings the app back comes as a new intent, before the app's code
// listens; React Native then looks for it in the activity's own intent.
const { withMainActivity } = require("expo/config-plugins");

const imports = "import android.os.Build\n";
const start = "  override fun onCreate(savedInstanceState: Bundle?) {\n";

const keepNewIntent = `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;
const forgetOldIntent = `    val fromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || fromHistory != 0) setIntent(Intent(Intent.ACTION_MAIN))

`;

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(keepNewIntent)) return mod;
    if (!contents.includes(imports) || !contents.includes(start))
      throw new Error("The Android app begins elsewhere now.");
    mod.modResults.contents = contents
      .replace(imports, `import android.content.Intent\n${imports}`)
      .replace(start, keepNewIntent + start + forgetOldIntent);
    return mod;
  });
