const { getDefaultConfig } = require("expo/metro-config");
const { readdirSync } = require("node:fs");
const http = require("node:http");
const path = require("node:path");

const config = getDefaultConfig(__dirname);

const browserBuild = path.join(__dirname, "platform/browserBuild");
const phoneBuild = path.join(__dirname, "platform/phoneBuild");

/** What a build takes from us in place of a package's file. The files themselves say why. */
function ownHalf(name, platform) {
  const isForBrowser = platform === "web";
  if (name === config.transformer.asyncRequireModulePath)
    return path.join(isForBrowser ? browserBuild : phoneBuild, "laterImport.ts");
  if (!isForBrowser) return undefined;
  if (name.endsWith("/usePressEvents")) return path.join(browserBuild, "pressEvents.ts");
  return undefined;
}

config.resolver.resolveRequest = (context, name, platform) => {
  const isOurs = [browserBuild, phoneBuild].includes(path.dirname(context.originModulePath));
  const filePath = isOurs ? undefined : ownHalf(name, platform);
  return filePath
    ? { type: "sourceFile", filePath }
    : context.resolveRequest(context, name, platform);
};

/** All files of the pages, in the form that Metro asks for. */
const filesOfPages = () =>
  Object.fromEntries(
    ["connectivity-module", "pages"].flatMap((folder) =>
      readdirSync(path.join(__dirname, folder), { recursive: true }).map((name) => [
        path.join(__dirname, folder, name),
        true,
      ]),
    ),
  );

// On a phone the whole app is one file. Its modules run when they are first used, so the first page waits for few. Pages
// run with all that they import: they load ahead while the phone is idle, and would else keep that for the first press.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: platform !== "web" && { blockList: filesOfPages() },
  },
});

/** Answers with what another server on this computer answers. */
function forward(request, response, port) {
  const { method, headers, url: path } = request;
  const ask = http.request({ port, method, headers, path }, (reply) => {
    response.writeHead(reply.statusCode, reply.headers);
    reply.pipe(response);
  });
  ask.on("error", () => response.writeHead(502).end());
  request.pipe(ask);
}

// While developing, Metro serves the app and hands everything else to the stand-ins (scripts/devServer.mjs).
// `enhanceMiddleware` would come too late for that: Expo answers some requests before it, and web sockets never reach it.
const standInPort = process.env.STAND_IN_PORT;
if (standInPort) {
  const { isForeign } = require("tsx/cjs/api").require("./stand-in/backend/foreign.ts", __filename);
  const { createServer } = http;
  http.createServer = (metro) =>
    createServer((request, response) => {
      const { url, headers } = request;
      if (isForeign(url, headers)) return response.writeHead(403).end();
      if (/^\/(desk|api|identity|iot|site|survey|pictures|files|imageproxy)(\/|$)/.test(url))
        return forward(request, response, standInPort);
      // The built app lives below /app/, Metro's page at the top. Code is named by its folder, which can be "app", too.
      if (!/\.(bundle|map)\b/.test(url)) request.url = url.replace(/^\/app(\/|$)/, "/");
      return metro(request, response);
    }).on("upgrade", ({ url, headers }, socket) => {
      if (isForeign(url, headers)) socket.destroy();
    });
}

module.exports = config;
