// What the rest of the module may use of the Bluetooth library.
export { ptBleManager } from "./bluetoothTools";
export { PtBleManager } from "./ptBleManager";

export { CapabilityName } from "../vocabulary/capabilities";
export { PTBleSdkError } from "../vocabulary/errors";
export { OperationPriority } from "../vocabulary/tools";
