// All that the rest of the module sees of the Bluetooth library.
export { ptBleManager } from "./bluetoothTools";
export { PtBleManager } from "./ptBleManager";

export { getLogLevel, LogLevel, setLogLevel } from "../link/logger";
export { SDKEventEmitter } from "../link/sdkEventEmitter";
export { CapabilityName } from "../vocabulary/capabilities";
export {
  ApplicationSelection,
  BatteryAlerts,
  KickbackSensitivity,
  ModeOfBrightness,
  ModeOfOperation,
  ParameterAllowanceState,
  PowertrainAlerts,
  RestrictionLevel,
  SpindleMotion,
  StatusLevelType,
  TimerMode,
  ToolAlerts,
} from "../vocabulary/capabilityValues";
export {
  FotaFailure,
  NotAuthorized,
  NotConnected,
  PTBleSdkError,
  PTBleSdkTimeout,
} from "../vocabulary/errors";
export {
  BleState,
  BusProtocol,
  CoinCellStatus,
  OperationPriority,
  PowerSource,
  ToolCategory,
  type AdditionalInfo,
  type ConnectionOptions,
  type NumberTuple,
  type OperationOptions,
  type Ranges,
  type Status,
} from "../vocabulary/tools";
