// An iPhone caches replies on its disk, including the tokens of a login, whatever their requests say. Give the app's
// session no disk cache.
const { withAppDelegate } = require("expo/config-plugins");

const start = /didFinishLaunchingWithOptions launchOptions: .*\n {2}\) -> Bool \{\n/;

// Must run before the first request, which creates the session. Cookies are handled as by default.
const session = `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider { @Sendable in
      let configuration = URLSessionConfiguration.default
      configuration.httpShouldSetCookies = true
      configuration.httpCookieAcceptPolicy = .always
      configuration.httpCookieStorage = HTTPCookieStorage.shared
      configuration.urlCache = nil
      return configuration
    }

`;

module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(session)) return mod;
    if (!start.test(contents)) throw new Error("The iPhone's app begins elsewhere now.");
    mod.modResults.contents = contents.replace(start, (head) => head + session);
    return mod;
  });
