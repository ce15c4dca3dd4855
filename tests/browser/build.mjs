// Runs before the tests of `npx playwright test`.
export { buildWeb as default } from "../../scripts/prepare.mjs";
