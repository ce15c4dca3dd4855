import { tc } from "#/connectivity-module/host/texts";
import { SwitchCell } from "#/connectivity-module/ui/switchCell";
import type { KickbackSensitivity } from "#/connectivity-module/vocabulary/capabilityValues";

interface SensitivitySwitchProps {
  value?: KickbackSensitivity;
  subText?: string;
  /** Below the switch of the kickback control itself, whose name it need not repeat. */
  isSecond?: boolean;
  disabled?: boolean;
  onChoose: (value: KickbackSensitivity) => void;
}

/** How soon a tool shuts off when it binds up. */
export function SensitivitySwitch({
  value,
  subText,
  isSecond = false,
  disabled,
  onChoose,
}: SensitivitySwitchProps) {
  const isEarlier = value === "EARLIER";
  const state = tc(`toolDetail.favoriteMode.kickback.${isEarlier ? "earlier" : "regular"}`);
  return (
    <SwitchCell
      text={isSecond ? state : tc("toolDetail.favoriteMode.kickback.title")}
      subText={subText}
      switchText={isSecond ? undefined : state}
      value={isEarlier}
      onValueChange={(isOn) => onChoose(isOn ? "EARLIER" : "REGULAR")}
      disabled={disabled}
      greyOut={disabled}
    />
  );
}
