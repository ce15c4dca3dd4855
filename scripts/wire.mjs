// Generates the TypeScript code for the tools' wire schema: connectivity-module/messages/generated/.
import { execFileSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

const root = join(import.meta.dirname, "..");
const room = join(root, "connectivity-module/messages");
const scratch = mkdtempSync(join(tmpdir(), "wire-"));

const run = (tool, ...options) =>
  execFileSync(join(root, "node_modules/.bin", tool), options, { stdio: "inherit" });

const made = (name) => readFileSync(join(scratch, name), "utf8");

const common =
  "--target static-module --wrap es6 --keep-case --force-number " +
  "--no-verify --no-convert --no-delimited --no-service --no-typeurl --no-create";
const compile = (target, ...options) => {
  const out = ["--out", join(scratch, target)];
  run("pbjs", ...common.split(" "), ...options, ...out, join(room, "wire.proto"));
};

compile("wire.js", "--no-comments");
compile("commented.js"); // the declarations are made from its comments
run("pbts", "--no-comments", "--out", join(scratch, "wire.d.ts"), join(scratch, "commented.js"));

// A missing field must read `undefined`, not the default of its type; the declarations then say so, too.
writeFileSync(
  join(room, "generated/wire.js"),
  made("wire.js").replace(/^ +\w+\.prototype\.\w+ = (?!\$util\.emptyArray).*;\n/gm, ""),
);
writeFileSync(
  join(room, "generated/wire.d.ts"),
  made("wire.d.ts")
    .replace('import Long = require("long");\n', "")
    .replace(/^ +\$unknowns.*\n/gm, "")
    .replace(/\((.+?)\|null\)/g, "$1")
    .replace(/: (sts\.\w+) & sts\.\w+\.\$Shape/g, ": $1.$Properties"),
);
// The formatter skips generated files by default, but people read these, too.
run("oxfmt", "--no-ignore=config", join(room, "generated"));
rmSync(scratch, { recursive: true });
