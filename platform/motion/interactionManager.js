// What the stack of screens takes of the toolkit in the browser (see metro.config.js).
export { InteractionManager } from "react-native";
