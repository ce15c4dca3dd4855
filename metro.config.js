const { getDefaultConfig } = require("expo/metro-config");
const http = require("node:http");
const path = require("node:path");

const config = getDefaultConfig(__dirname);

// The stack's browser half imports the whole toolkit to look for one part of it, which would bring
// everything into the first page.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === "web" &&
  name.endsWith("/InteractionManager") &&
  context.originModulePath.includes("@react-navigation")
    ? {
        type: "sourceFile",
        filePath: path.join(__dirname, "platform/motion/interactionManager.js"),
      }
    : context.resolveRequest(context, name, platform);

/** Answers with what another address of this machine answers. */
function forward(request, response, port, path) {
  const { method, headers } = request;
  const ask = http.request({ port, method, headers, path }, (reply) => {
    response.writeHead(reply.statusCode, reply.headers);
    reply.pipe(response);
  });
  ask.on("error", () => response.writeHead(502).end());
  request.pipe(ask);
}

// While developing, Metro serves the app and hands everything else to the stand-ins (scripts/dev.mjs).
const standInPort = process.env.STAND_IN_PORT;
if (standInPort) {
  config.server.enhanceMiddleware = (metro) => (request, response, next) => {
    const { url } = request;
    if (/^\/(desk|api|identity|iot)(\/|$)/.test(url)) {
      return forward(request, response, standInPort, url);
    }
    // The built app lives below /app/, Metro's page at the top.
    if (/^\/app(\/[^.]*)?$/.test(url)) {
      return forward(request, response, request.socket.localPort, "/");
    }
    if (url.startsWith("/app/")) request.url = url.slice("/app".length);
    return metro(request, response, next);
  };
}

module.exports = config;
