import type { ScrollView, TextInput, View } from "react-native";

/** An input, or the button that opens a wheel, a list or the camera. */
export type Field = TextInput | View;

/** The `ref` of a field. */
export type FieldRef = (field: Field | null) => void;

/** Scrolls a form to one of its fields, and moves the focus of keyboards and screen readers there. */
export type FocusField = (field: Field, form: ScrollView) => void;
