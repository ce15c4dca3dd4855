import { torqueScreen } from "./torqueScreen";

export default torqueScreen({ lastLevel: 12, hasJointTypes: false });
