import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { ScrollView } from "react-native";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { focusField } from "#/platform/fieldFocus";
import type { Field, FieldRef } from "#/platform/fieldFocus/contract";

import { showHint } from "../overlays/showHint";

/**
 * Leads the member to the field that keeps a form from being sent.
 *
 *     const fields = useFieldFocus<"name" | "birthday">();
 *
 *     <KeyboardScroll ref={fields.form}>
 *       <Input ref={fields.refOf("name")} />
 *     ...
 *     if (!name) return fields.ask("name", I18n.t("..."));
 */
export function useFieldFocus<Name extends string>() {
  const form = useRef<ScrollView>(null);
  const fields = useRef(new Map<Name, Field>());
  const [asked, setAsked] = useState<{ name: Name; hint?: string; seconds?: number }>();
  const isFocused = useIsScreenFocused();
  const lead = useEffectEvent(() => {
    // The answer that refuses the form can come when the member has another page open.
    if (!asked || !isFocused) return;
    const field = fields.current.get(asked.name);
    if (field && form.current) focusField(field, form.current);
    // Last, or screen readers would break it off to name the field.
    if (asked.hint !== undefined) showHint(asked.hint, asked.seconds);
  });
  useEffect(() => {
    // Not at once: a dialog that has said what is wrong covers the form until everything is rendered without it.
    const uncovered = setTimeout(() => lead());
    return () => clearTimeout(uncovered);
  }, [asked]);
  return {
    /** The `ref` of the form's scroll view. */
    form,
    refOf:
      (name: Name): FieldRef =>
      (field) => {
        if (field) fields.current.set(name, field);
        else fields.current.delete(name);
      },
    /** Says what is wrong with a field, and leads there. */
    ask: (name: Name, hint: string, seconds?: number) => setAsked({ name, hint, seconds }),
    /** For a form that has said so in another way. */
    focus: (name: Name) => setAsked({ name }),
  };
}
