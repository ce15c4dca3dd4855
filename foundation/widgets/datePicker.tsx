import { useEffect, useEffectEvent } from "react";

import { showWheelPicker } from "../overlays/wheelPicker";
import { dateFormatY } from "../text/dates";
import { I18n } from "../text/I18n";
import { dateColumns, type DateTriple, positionsOf, tripleAt } from "./dateColumns";

interface DatePickerProps {
  /** What the date is of. */
  title: string;
  outputDate: (date: DateTriple) => void;
  cancelBir: () => void;
  /** The initial date; today by default, and for a birthday one of a grown-up. */
  date?: Parameters<typeof dateFormatY>[0];
  /** From an earlier `outputDate`; takes precedence over `date`. */
  defaultValue?: DateTriple;
  isBirthday?: boolean;
  /** Only year and month. */
  isManufacturingDate?: boolean;
}

/** Well above the age from which members may use the app, so that the first date of the wheels is never refused. */
const grownUpYears = 30;

/** The wheels are open as long as this is rendered; the page removes it when one of the callbacks is called. */
export function DatePicker(props: DatePickerProps) {
  const confirm = useEffectEvent((chosen: number[]) => props.outputDate(tripleAt(chosen)));
  const cancel = useEffectEvent(() => props.cancelBir());

  const open = useEffectEvent(() => {
    const { title, date, defaultValue, isBirthday, isManufacturingDate = false } = props;
    const today = new Date();
    const months = I18n.t("pointDetail.months");
    const start = defaultValue?.map(Number) ??
      dateFormatY(date)?.split("-").map(Number) ?? [
        today.getFullYear() - (isBirthday ? grownUpYears : 0),
        today.getMonth() + 1,
        today.getDate(),
      ];
    return showWheelPicker({
      title,
      hidesTitle: true,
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
