// What `npx playwright test` does before its tests.
export { buildWeb as default } from "../../scripts/prepare.mjs";
