import { useEffect, useEffectEvent } from "react";

import { showWheelPicker } from "../overlays/wheelPicker";
import { dateFormatY } from "../text/dates";
import { I18n } from "../text/I18n";
import { dateColumns, type DateTriple, positionsOf, tripleAt } from "./dateColumns";

interface DatePickerProps {
  outputDate: (date: DateTriple) => void;
  cancelBir: () => void;
  /** Where the wheels start; today when left out. */
  date?: Parameters<typeof dateFormatY>[0];
  /** From an earlier `outputDate`; wins over `date`. */
  defaultValue?: DateTriple;
  /** Asks for year and month only. */
  isManufacturingDate?: boolean;
}

/** The wheels are open for as long as this is drawn; the page drops it when one of the callbacks runs. */
export function DatePicker(props: DatePickerProps) {
  const confirm = useEffectEvent((chosen: number[]) => props.outputDate(tripleAt(chosen)));
  const cancel = useEffectEvent(() => props.cancelBir());

  const open = useEffectEvent(() => {
    const { date, defaultValue, isManufacturingDate = false } = props;
    const today = new Date();
    const months = I18n.t("pointDetail.months");
    const start = defaultValue?.map(Number) ??
      dateFormatY(date)?.split("-").map(Number) ?? [
        today.getFullYear(),
        today.getMonth() + 1,
        today.getDate(),
      ];
    return showWheelPicker({
      columns: (chosen) => dateColumns(chosen, today, months, !isManufacturingDate),
      chosen: positionsOf(start),
      onConfirm: (chosen) => confirm(chosen),
      onCancel: () => cancel(),
      staysOpen: true,
    });
  });
  useEffect(() => open(), []);
  return null;
}
