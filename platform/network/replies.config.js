// An iPhone writes replies to its disk, and with them the tokens of a login, whatever their requests say. Ours has no place to.
const { withAppDelegate } = require("expo/config-plugins");

const start = /didFinishLaunchingWithOptions launchOptions: .*\n {2}\) -> Bool \{\n/;

// Before the first request, which makes the session. Cookies are kept as they would be without this.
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
