// The stack's browser half imports the whole toolkit to look for this part of it, which would bring
// everything into the first page.
export { InteractionManager } from "react-native";
