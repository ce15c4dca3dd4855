import { useEffect, useEffectEvent } from "react";

import { showWheelPicker } from "./wheelPicker";

interface ShowSelectProps<Value> {
  label: string;
  options: readonly { text: string; value: Value }[];
  /** The initial position of the wheel. */
  chosen?: Value;
  onSave: (value: Value) => void;
  onHide: () => void;
}

/** A wheel to choose a value. It is open as long as this is rendered. */
export function ShowSelect<Value>(props: ShowSelectProps<Value>) {
  const save = useEffectEvent((option?: { value: Value }) =>
    option ? props.onSave(option.value) : props.onHide(),
  );
  const hide = useEffectEvent(() => props.onHide());

  const open = useEffectEvent(() => {
    const { label, options, chosen } = props;
    return showWheelPicker({
      title: label,
      columns: [options.map(({ text }) => text)],
      chosen: [
        Math.max(
          0,
          options.findIndex(({ value }) => value === chosen),
        ),
      ],
      onConfirm: ([row = 0]) => save(options[row]),
      onCancel: () => hide(),
      staysOpen: true,
    });
  });
  useEffect(() => open(), []);
  return null;
}
