// The stand-ins' server for plain Node scripts. Import it only once the packages are installed.
import { require as load } from "tsx/cjs/api";

export const { startBackend } = load("../stand-in/backend/server.ts", import.meta.url);
