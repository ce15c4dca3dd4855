export { asyncStorage as keyValue } from "./asyncStorage";
