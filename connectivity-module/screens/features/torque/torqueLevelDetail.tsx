import { torqueScreen } from "./torqueScreen";

export default torqueScreen({ lastLevel: 9, hasJointTypes: true });
